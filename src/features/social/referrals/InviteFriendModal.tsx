/*
 * Lets the user pick people from the device's address book and text them an invitation.
 * `useKnownContacts` fills the shared address book, `ContactRows` shows it, and `toggle` adds or
 * removes a person in `chosen`. Those choices appear as tags in `ChosenContacts` and become the
 * phone numbers when `send` runs. The choice and the search text live in `Page`, so they are gone
 * once the modal is no longer drawn.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import { formatE164 } from "#/domain/phone/phone";
import { readContacts } from "#/platform/contacts/readContacts";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { type SmsResult, sms } from "#/platform/links/sms";
import { ContactRows } from "#/shared/people/contacts/ContactRows";
import { contactRows } from "#/shared/people/contacts/contactRows";
import { AddressBookActions, type DeviceContactRow } from "#/state/addressBook";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { useKeyboardHeight } from "#/state/keyboardHeight";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { tellUnsentText } from "#/ui/dialogs/notify";
import { activityIndicator } from "#/ui/display/indicators";
import { useBusy } from "#/ui/hooks/useBusy";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { useKeyboardLift } from "#/ui/keyboard/useKeyboardLift";
import { BodyText1 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import { ChosenContacts } from "./ChosenContacts";

/** A letter, and somebody below it. */
const LEAST_HEIGHT = 110;

type Props = { message: string; onRequestClose: () => void };

/** Texts an invitation to people of the address book. Draw it while it is open. */
export const InviteFriendModal = (props: Props) => (
  <Window visible slides onRequestClose={props.onRequestClose}>
    <Page {...props} />
  </Window>
);

function Page({ message, onRequestClose }: Props) {
  const referrerUserId = useSharedState(({ me }) => me.id ?? null);
  const { contacts, isReading } = useKnownContacts();
  const [chosen, setChosen] = useState<readonly DeviceContactRow[]>([]);
  const [searchText, setSearchText] = useState("");
  const sending = useBusy<true>();
  // A small phone has no room for more than the search and its results then.
  const isTyping = useKeyboardHeight() > 0;
  const lift = useKeyboardLift();

  // Compares `recordID`, so an equal row held as another object is removed too; an unknown id
  // removes nobody.
  const remove = (row: DeviceContactRow) =>
    setChosen((all) => all.filter(({ recordID }) => recordID !== row.recordID));

  function toggle(row: DeviceContactRow) {
    // The search is cleared whether the person is added or removed, so the next name starts from
    // an empty field.
    setSearchText("");
    // With A and B chosen, pressing A leaves B. Pressing C gives A, B, C, which keeps the tags in
    // the order of choice, and closes the keyboard.
    if (chosen.some(({ recordID }) => recordID === row.recordID)) return remove(row);
    setChosen([...chosen, row]);
    hideKeyboard();
  }

  const send = () =>
    sending.run(true, async () => {
      // One number for each chosen row. The share is reported before the text is handed over, so
      // it counts whatever the user does next; `reportResult` tells the outcome.
      const numbers = chosen.map(({ number }) => formatE164(number));
      bookAnalytics.shareReferralCode(referrerUserId, true, numbers.length);
      await sms(numbers, message, reportResult);
    });

  // The contacts get `LEAST_HEIGHT` on top of the keyboard's lift: a lift of 300 makes the minimum
  // 410. Since that view doesn't shrink, the tag bar, which does, gives way on a small screen. The
  // cover comes last so that it lies over the page while the book is read.
  return (
    <View style={[ModalStyle.container, styles.page]}>
      <PresentedNavigationBar
        showClose
        onPressLeft={onRequestClose}
        style={{ borderBottomWidth: 0 }}
      />
      {isTyping ? null : (
        <BodyText1 style={styles.title}>
          {strings.bring_your_hospitaliy_community_together}
        </BodyText1>
      )}
      <ChosenContacts
        chosen={chosen}
        searchText={searchText}
        onChangeText={setSearchText}
        onRemove={remove}
      />
      <View style={[styles.contacts, { minHeight: LEAST_HEIGHT + lift }]}>
        <ContactRows
          role="checkbox"
          contacts={contacts}
          searchText={searchText}
          selected={chosen}
          onPress={toggle}
        />
      </View>
      <ActionButtonView
        title={strings.invite_friends}
        isDisabled={chosen.length === 0}
        isLoading={sending.busy !== null}
        onPress={send}
      />
      {isReading ? <View style={styles.cover}>{activityIndicator("large")}</View> : null}
    </View>
  );
}

/**
 * The result is tracked whatever it is, and a notice follows just for "notSupported".
 */
function reportResult(result: SmsResult) {
  KelvoAnalytics.track("inviteFriends", { view: "inviteFriendModal", result });
  if (result === "notSupported") tellUnsentText();
}

/** The address book, which is read once as long as the app runs. */
function useKnownContacts() {
  const dispatch = useAppDispatch();
  const contacts = useSharedState(({ addressBook }) => addressBook.contacts);
  const [isReading, setIsReading] = useState(false);
  // An effect event sees the current `contacts` without making the effect depend on them, so a
  // change of the contacts doesn't start another read.
  const read = useEffectEvent(async () => {
    // An empty list counts as not read yet, so a book that gave no rows is read again when the
    // modal next opens.
    if (contacts.length > 0) return;
    setIsReading(true);
    const found = await readContacts().finally(() => setIsReading(false));
    // A string in place of contacts leaves the shared list as it was. The cover is gone by then,
    // because `finally` lifts it after a failure as well.
    if (typeof found !== "string") dispatch(AddressBookActions.setContacts(contactRows(found)));
  });
  useEffect(() => {
    read();
  }, []);
  return { contacts, isReading };
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  title: { paddingHorizontal: 20, paddingBottom: 12, textAlign: "center" },
  contacts: { flexGrow: 1, flexShrink: 0, flexBasis: 0 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(255, 255, 255, 0.5)" },
});
