/*
 * Lets the worker name a person on site, picked from the gig's listed contacts or typed by hand.
 * One `contact` value serves both ways, and a typed one is known by its `userId` of null. The list
 * is read from the store and loaded by this modal; if it is empty once the load is over, the typed
 * field appears by itself. The edit link hands the current contact to the parent, which can give
 * it back as `initialContact`.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { FLOATING_LABEL_TEXT_INPUT_SMALL_HEADER_HEIGHT } from "#/domain/constants/sizes";
import { getFullName } from "#/domain/getFullName";
import type { Shift } from "#/domain/records/shift";
import { getDifferenceBetweenDatetimesString } from "#/domain/shifts/duration";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useLoad } from "#/ui/hooks/useLoad";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { BodyText1, Caption } from "#/ui/typography/Typography";
import type { Contact } from "../../deeds/useGigDeeds";
import { GigModal } from "../../modals/GigModal";

type Props = {
  visible: boolean;
  gig: Shift;
  /** The chosen end. */
  time: string;
  /** Chosen before the worker went back to change the time. */
  initialContact?: Contact | null;
  isLoading: boolean;
  /**
   * Gets null if nobody has been chosen or typed yet.
   */
  onSelectEdit: (contact: Contact | null) => void;
  onSubmit: (contact: Contact) => void;
  onRequestClose: () => void;
};

const field = { small: true, header: FLOATING_LABEL_TEXT_INPUT_SMALL_HEADER_HEIGHT, flex: 0 };

/** Asks who on site confirms a late end. */
export function ClockOutContactModal({
  gig,
  time,
  initialContact = null,
  onSelectEdit,
  onSubmit,
  ...modal
}: Props) {
  const dispatch = useAppDispatch();
  // Contacts that are already in the store can be chosen while the load is still running.
  const listed = useWorkerState((state) => state.activeGigLocationContacts[gig.id]) ?? [];
  const list = useLoad(() => dispatch(WorkerActions.getMeGigContacts(gig.id)), gig.id);
  const [contact, setContact] = useState(initialContact);
  const [isChoosing, setIsChoosing] = useState(false);
  // Without a contact this compares undefined with null, which is false. So only a contact that
  // was typed before brings the typed field back.
  const [isOther, setIsOther] = useState(initialContact?.userId === null);
  // An empty list counts only after the load, or the typed field would show up while the contacts
  // are still on their way.
  const isNobodyListed = listed.length === 0 && !list.isLoading;
  const isTyped = isOther || isNobodyListed;

  function choose() {
    // With nothing to choose from, a press on the cell loads the list again instead of opening an
    // empty chooser.
    if (isNobodyListed) return list.reload();
    // The contact itself is kept: if the chooser is closed without a choice, the cell shows the
    // name that was there before.
    setIsOther(false);
    setIsChoosing(true);
  }
  // Clears the contact so that the typed field doesn't start with the name of the person picked
  // before, and the submit button stays disabled until a name is entered.
  function enterOther() {
    setIsChoosing(false);
    setIsOther(true);
    setContact(null);
  }

  return (
    <GigModal
      shouldPersistTaps
      {...modal}
      headerTitle={strings.clock_out_contact_title}
      actionButtonTitle={strings.finish_gig}
      isDisabled={contact === null}
      onSubmit={() => contact && onSubmit(contact)}
    >
      <BodyText1>
        {strings.clock_out_contact_description_1}
        <BodyText1 bold>
          {strings.clock_out_contact_description_2(
            getDifferenceBetweenDatetimesString(time, gig.endsAt),
          )}
        </BodyText1>
        {`${strings.clock_out_contact_description_3} `}
        <Caption role="link" onPress={() => onSelectEdit(contact)}>
          {strings.edit}
        </Caption>
      </BodyText1>
      <View style={styles.fields}>
        <FloatingLabelTextInput
          {...field}
          editable={false}
          showArrowDownIcon
          placeholder={strings.location_contact}
          value={isTyped ? strings.other_contact : (contact?.name ?? strings.select_contact)}
          onPressCell={choose}
        />
        {isTyped ? (
          <FloatingLabelTextInput
            {...field}
            autoFocus={isOther}
            autoCorrect={false}
            placeholder={strings.other_contact.toUpperCase()}
            value={contact?.name}
            onChangeText={(name) => {
              // The list may still come, and must not take the field away.
              setIsOther(true);
              // Spaces alone count as no name and disable the submit button. A real name is kept
              // as typed, outer spaces included.
              setContact(name.trim() ? { userId: null, name } : null);
            }}
          />
        ) : null}
      </View>
      <ChooseWidget
        visible={isChoosing}
        title={strings.select_contact}
        value={contact}
        values={listed.map((one) => ({
          userId: one.userId,
          value: one.userId,
          name: getFullName(one),
          type: strings.onsite_contacts,
        }))}
        showSectionHeader
        showsActionButton
        actionButtonTitle={strings.enter_different_contact}
        onActionButtonSubmit={enterOther}
        onRequestClose={(chosen) => {
          // Closes the chooser with or without a choice; without one the contact stays as it was.
          setIsChoosing(false);
          if (chosen) setContact({ userId: chosen.userId ?? null, name: chosen.name });
        }}
      />
    </GigModal>
  );
}

// The fields bring their own margins.
const styles = StyleSheet.create({ fields: { gap: 10, marginHorizontal: -20 } });
