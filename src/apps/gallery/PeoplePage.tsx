/*
 * Shows the avatar editor, two ways to choose a contact and the inbox rows for connections. The
 * address book is read only when its button is pressed, and the rows found are dispatched to the
 * app's state. Both ways of choosing write to the same name, so a choice in the modal appears in
 * the autocomplete field. The inbox rows have empty handlers.
 */
import { useState } from "react";
import { View } from "react-native";
import { ConnectionsInboxRow } from "#/shared/people/ConnectionsInboxRow";
import { AddressBookAutocomplete } from "#/shared/people/contacts/AddressBookAutocomplete";
import { ContactListModal } from "#/shared/people/contacts/ContactListModal";
import { useAddressBook } from "#/shared/people/contacts/useAddressBook";
import { EditCommonAvatar } from "#/shared/people/EditCommonAvatar";
import { useProfilePhoto } from "#/shared/people/useProfilePhoto";
import { AddressBookActions } from "#/state/addressBook";
import { useAppDispatch } from "#/state/hooks";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { Sample, Samples } from "./Samples";

/**
 * The same person appears in each inbox row, so the differences between rows come from their other
 * props.
 */
const cleo = {
  id: 103,
  firstName: "Cleo",
  lastName: "Marsh",
  headline: "Bartender at Harbor Grill",
};

export function PeoplePage() {
  const dispatch = useAppDispatch();
  const photo = useProfilePhoto(null);
  const readAddressBook = useAddressBook();
  // Set by typing, by pressing a suggestion or by submitting the modal. The last two keep only
  // givenName.
  const [name, setName] = useState("");
  const [isListOpen, setIsListOpen] = useState(false);
  const press = () => {};
  const answers = { onAccept: press, onIgnore: press };

  async function read() {
    const rows = await readAddressBook();
    // A falsy result leaves the stored contacts as they are. An empty array is truthy, so it does
    // replace them with an empty list.
    if (rows) dispatch(AddressBookActions.setContacts(rows));
  }

  // The zIndex on the wrapper lifts the autocomplete above its later siblings, so what it draws
  // beyond its own box is not covered by the next button.
  return (
    <Samples>
      <Sample name="EditCommonAvatar">
        <EditCommonAvatar photo={photo} />
      </Sample>
      <Sample name="AddressBookAutocomplete, ContactListModal">
        <KelvoButton onPress={read}>READ THE ADDRESS BOOK</KelvoButton>
        <View style={{ zIndex: 1 }}>
          <AddressBookAutocomplete
            placeholder="REFERENCE NAME"
            value={name}
            onChangeSearchText={setName}
            onPressSearchText={({ givenName }) => setName(givenName)}
          />
        </View>
        <KelvoButton onPress={() => setIsListOpen(true)}>CHOOSE FROM THE LIST</KelvoButton>
        {isListOpen ? (
          <ContactListModal
            onRequestClose={() => setIsListOpen(false)}
            onSubmit={({ givenName }) => {
              setName(givenName);
              // The page must close the modal itself after a choice, since it is mounted for as
              // long as this flag is true.
              setIsListOpen(false);
            }}
          />
        ) : null}
      </Sample>
      <Sample name="ConnectionsInboxRow: suggested, invited, busy">
        <ConnectionsInboxRow
          user={cleo}
          reason="SIMILAR_WORK_HISTORY"
          commonBusiness="Harbor Grill"
          sharedConnectionCount={3}
          {...answers}
        />
        <ConnectionsInboxRow isInvitation user={cleo} reason="REFERRING_USER" {...answers} />
        <ConnectionsInboxRow user={cleo} reason="CONTACT" busy="accept" {...answers} />
      </Sample>
    </Samples>
  );
}
