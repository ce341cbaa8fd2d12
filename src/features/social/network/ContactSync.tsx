/*
 * Draws the two steps of the contact sync: a band that offers it and a sheet that asks for
 * consent. Neither keeps any state; both take the result of useContactSync from the scene that
 * shows them, so they agree on where the sync stands. A press on the band calls ask, and the sheet
 * is visible while isAsking holds. From there agree or decline goes back to the same hook, and
 * closing the sheet in another way counts as declining. While isSyncing holds, the band shows
 * progress and can't be pressed, so a second sync can't be started from it.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings as stringsA } from "#/strings/tableA";
import { strings } from "#/strings/tableB";
import { ButtonStyles } from "#/ui/buttons/ButtonStyles";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { RightArrow } from "#/ui/icons/arrows";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, BodyText2, Caption, Header3 } from "#/ui/typography/Typography";
import { AddressBookPicture } from "./pictures";
import type { ContactSync } from "./useContactSync";

/** Above the suggestions: offers to look for people in the address book. */
export const ConnectionsInboxContactSyncListHeader = ({ isSyncing, ask }: ContactSync) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isSyncing}
    disabled={isSyncing}
    onPress={ask}
    style={styles.header}
  >
    {isSyncing ? (
      <View style={styles.row}>
        <ActivityIndicator size="small" color={colors.steel} />
        <Caption>{strings.syncing_contacts}</Caption>
      </View>
    ) : (
      <>
        <View style={styles.row}>
          <Caption style={{ flex: 1 }}>{strings.tap_to_sync_contacts}</Caption>
          <RightArrow />
        </View>
        <BodyText2>{strings.find_kelvo_connections}</BodyText2>
      </>
    )}
  </Pressable>
);

/** Tells what happens to the address book before it is read. */
export const ConnectionsInboxContactSyncModal = ({ isAsking, decline, agree }: ContactSync) => (
  <Sheet
    name={strings.would_you_like_us_to_find_contacts}
    visible={isAsking}
    onRequestClose={decline}
    foot={
      <View style={styles.buttons}>
        <Choice type="borderedDarkText" onPress={decline}>
          {stringsA.no_thanks}
        </Choice>
        <Choice type="primary" onPress={agree}>
          {strings.yes.toUpperCase()}
        </Choice>
      </View>
    }
  >
    <View style={styles.content}>
      <AddressBookPicture />
      <Header3 role="heading" style={styles.centered}>
        {strings.would_you_like_us_to_find_contacts}
      </Header3>
      <BodyText1 style={styles.centered}>
        {`${strings.by} `}
        <BodyText1 bold>{strings.syncing_your_phone_contacts}</BodyText1>
        {`, ${strings.you_can_find_people}`}
      </BodyText1>
    </View>
  </Sheet>
);

type ChoiceProps = {
  /**
   * The two looks keep the answers apart: the bordered one declines, the filled one agrees.
   */
  type: "borderedDarkText" | "primary";
  onPress: () => void;
  children: string;
};

/**
 * The caller's props come after the shared style, so that type, onPress and the label win if the
 * style sets one of the same name.
 */
const Choice = (props: ChoiceProps) => (
  <KelvoButton {...ButtonStyles.mediumButtonStyles} {...props} />
);

/**
 * The band brings its own strips above and below in the porcelain of NetworkScene's page. On the
 * white page of ConnectionsInboxScene they are what sets it off from the list.
 */
const styles = StyleSheet.create({
  header: {
    gap: 4,
    padding: 15,
    borderTopWidth: 4,
    borderBottomWidth: 4,
    borderColor: colors.porcelain,
    backgroundColor: colors.white,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  content: { alignItems: "center", gap: 16 },
  centered: { textAlign: "center" },
  buttons: { flexDirection: "row", padding: 15 },
});
