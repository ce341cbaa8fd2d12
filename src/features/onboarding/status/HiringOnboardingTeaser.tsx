/*
 * Draws a card with a heading, a text, a button for yes and a button to close. It keeps no state:
 * the page decides whether the card is there and what follows either press.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { CloseButton } from "#/ui/buttons/CloseButton";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { BodyText1 } from "#/ui/typography/Typography";

/**
 * On the sign-up page only onClose takes the card away. After onYes it is still there when the
 * worker comes back from the form.
 */
type Props = { onYes: () => void; onClose: () => void };

/** Asks who waits for gigs whether they would take a full-time job. */
export const HiringOnboardingTeaser = ({ onYes, onClose }: Props) => (
  <View style={styles.card}>
    <BodyText1 bold role="heading" style={styles.header}>
      {strings.hiring_teaser_header}
    </BodyText1>
    <BodyText1 style={styles.body}>{strings.hiring_teaser_body}</BodyText1>
    <KelvoButton type="primaryRounded" labelSize={12} onPress={onYes} style={styles.button}>
      {strings.hiring_teaser_yes_button}
    </KelvoButton>
    <CloseButton transparent onPress={onClose} />
  </View>
);

/**
 * The heading keeps 36 free on its right on top of the card's padding of 20, so its text ends 56
 * before the card's edge.
 */
const styles = StyleSheet.create({
  card: { gap: 12, margin: 20, padding: 20, borderRadius: 8, backgroundColor: colors.acai },
  header: { paddingRight: 36, color: colors.white },
  body: { color: colors.shade },
  button: { alignSelf: "flex-start", minHeight: 33, paddingHorizontal: 16 },
});
