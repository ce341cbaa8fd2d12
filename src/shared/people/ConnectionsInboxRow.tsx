/*
 * Shows one member, why they appear, and two buttons to ignore them or to connect. It keeps no
 * state: presses go to the callbacks, and the parent reports progress through `busy`, which marks
 * one button as loading and disables the other, so the opposite answer can't be given meanwhile.
 * `isInvitation` changes only the wording of the second button, on screen and in its accessibility
 * label.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { Member } from "#/domain/records/network";
import { strings } from "#/strings/tableB";
import { ButtonStyles } from "#/ui/buttons/ButtonStyles";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { NetworkIcon } from "#/ui/icons/keyed/TabIcons";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { AvatarPhoto } from "./AvatarPhoto";
import { HeaderTag } from "./HeaderTag";
import { HeadlineLabel } from "./HeadlineLabel";

type Props = {
  /**
   * The full name is part of both buttons' accessibility labels, since in a list of rows the bare
   * verb wouldn't tell whom it concerns.
   */
  user: Member;
  /** Somebody asked to connect. Otherwise they are only suggested. */
  isInvitation?: boolean;
  reason?: string | null;
  /**
   * Reaches the screen only through `HeaderTag`, so it has no effect while `reason` is empty.
   */
  commonBusiness?: string | null;
  /**
   * Zero, null and missing all leave the line out, so a count of 0 is never spelled out.
   */
  sharedConnectionCount?: number | null;
  /** Which of the two is under way. */
  busy?: "accept" | "ignore" | null;
  /**
   * Called for an invitation and for a suggestion alike; the parent has to know which of the two
   * it is answering.
   */
  onAccept: () => void;
  onIgnore: () => void;
  /** Opens the profile. Without it only the buttons can be pressed. */
  onPress?: () => void;
};

/** Somebody to connect with, and what the user can answer. */
export const ConnectionsInboxRow = ({
  user,
  isInvitation = false,
  reason,
  commonBusiness,
  sharedConnectionCount,
  busy,
  onAccept,
  onIgnore,
  onPress,
}: Props) => (
  <View style={styles.row}>
    {reason ? <HeaderTag reason={reason} commonBusiness={commonBusiness} /> : null}
    <Pressable
      accessibilityRole={onPress && "button"}
      disabled={!onPress}
      onPress={onPress}
      style={styles.body}
    >
      <AvatarPhoto photoUrl={user.photoUrl} />
      <View style={styles.texts}>
        <Header2>{getFullName(user)}</Header2>
        {user.headline ? <HeadlineLabel headline={user.headline} /> : null}
        {sharedConnectionCount ? (
          <View style={styles.shared}>
            <NetworkIcon color={colors.steel} scale={0.6} />
            <BodyText2>{countShared(sharedConnectionCount)}</BodyText2>
          </View>
        ) : null}
      </View>
    </Pressable>
    <View style={styles.buttons}>
      <KelvoButton
        {...ButtonStyles.connectionsInboxButtonStyles}
        type="borderedLightText"
        accessibilityLabel={`${strings.ignore} ${getFullName(user)}`}
        activityIndicatorColor={colors.chalkboard}
        isLoading={busy === "ignore"}
        isDisabled={busy === "accept"}
        onPress={onIgnore}
      >
        {strings.ignore}
      </KelvoButton>
      <KelvoButton
        {...ButtonStyles.connectionsInboxButtonStyles}
        accessibilityLabel={`${isInvitation ? strings.accept : strings.connect} ${getFullName(user)}`}
        isLoading={busy === "accept"}
        isDisabled={busy === "ignore"}
        onPress={onAccept}
      >
        {isInvitation ? strings.accept : strings.connect}
      </KelvoButton>
    </View>
  </View>
);

/**
 * Declared below the component that uses it, which works because it is called only at render,
 * after the module has loaded.
 */
const countShared = (count: number) =>
  `${count} ${count === 1 ? strings.shared_connection : strings.shared_connections}`;

/**
 * The left margin of `buttons` goes with the photo: 15 of padding and the default 42 of
 * `AvatarPhoto` end at 57, and 66 clears that. Change it along with either.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: colors.white },
  body: {
    flexDirection: "row",
    padding: 15,
    paddingBottom: 0,
    borderTopWidth: 1,
    borderTopColor: colors.porcelain,
  },
  texts: { flex: 1, gap: 2, paddingHorizontal: 15 },
  shared: { flexDirection: "row", alignItems: "center", gap: 4 },
  // Under the texts, beside the photo.
  buttons: {
    flexDirection: "row",
    flexWrap: "wrap",
    rowGap: 8,
    marginTop: 10,
    marginLeft: 66,
    marginBottom: 15,
  },
});
