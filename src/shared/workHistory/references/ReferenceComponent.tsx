/*
 * Draws the fields of one reference but keeps none of their values: an input reports its change
 * through `onChange`, and the screen follows when the parent passes a new `record`. The only state
 * held here is which overlay is open. People come from typing, from the autocomplete or from the
 * contact list, and the last two end in `take`. The job is picked from the worker's jobs in the
 * store and kept in the record as an id, from which its label is looked up again on each render.
 */
import { useMemo, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { jobLabel } from "#/domain/profile/references";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { AddressBookAutocomplete } from "#/shared/people/contacts/AddressBookAutocomplete";
import { ContactListModal } from "#/shared/people/contacts/ContactListModal";
import { nameOf } from "#/shared/people/contacts/contactRows";
import { ReferralTermsAndConditions } from "#/shared/referrals/ReferralTermsAndConditions";
import type { DeviceContactRow } from "#/state/addressBook";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { RoundRectIcons } from "#/ui/icons/keyed/RoundRectIcons";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";
import { useExternalRoles } from "../useExternalRoles";
import type { ReferenceRecord } from "./useReferenceForm";

type Props = {
  record: ReferenceRecord;
  /**
   * Gets only the fields that change, so the receiver has to merge them into the record. Picking a
   * contact, for instance, passes a name and a number and says nothing of the job.
   */
  onChange: (changes: Partial<ReferenceRecord>) => void;
  /** Offers to invite a coworker to join. */
  canInvite?: boolean;
};

const ContactIcon = RoundRectIcons.contact;

/** Who can speak of the worker's work, and of which job. */
export function ReferenceComponent({ record, onChange, canInvite = false }: Props) {
  const dispatch = useAppDispatch();
  const workHistory = useWorkerState(({ entities }) => entities.workHistory);
  const externalRoles = useExternalRoles();
  // One value serves all three overlays, so two of them can't be open together. Null means that
  // none is.
  const [open, setOpen] = useState<"contacts" | "job" | "terms" | null>(null);
  const { field } = useFields(["name", "phoneNumber"], record, onChange);
  const close = () => setOpen(null);

  // Only an explicit `active: false` hides a job; one without the flag stays on offer. The list
  // keeps its identity until the jobs or the role names change.
  const jobs = useMemo(
    () =>
      Object.values(workHistory)
        .filter(({ active }) => active !== false)
        .map((job) => ({ id: job.id, name: jobLabel(job, externalRoles) })),
    [workHistory, externalRoles],
  );
  // Undefined while no job is chosen, and also once the chosen one is deleted, since the list
  // above has dropped it. The position field is then empty, and `useReferenceForm` calls the
  // record invalid in the same two cases.
  const job = jobs.find(({ id }) => id === record.workHistoryId);

  // Name and number go out in a single change, so the record never pairs the new name with the old
  // number. Closing does nothing when the row came from the autocomplete, as no overlay is open
  // then.
  function take(row: DeviceContactRow) {
    close();
    // The number stays as the address book has it. `getReferenceJSONBody` brings it into the E.164
    // form when the reference is sent.
    onChange({ name: nameOf(row).trim(), phoneNumber: row.number });
  }

  // Switching to supervisor also sets `shouldSendReferral` to false. The question about the
  // invitation disappears with that switch, so a yes given earlier would otherwise stay in the
  // record unseen.
  const isCoworker = record.relationship === "Coworker";
  return (
    <View style={styles.form}>
      <View style={styles.name}>
        <AddressBookAutocomplete
          {...field("name")}
          hasIcon
          placeholder={strings.reference_name}
          autoCapitalize="words"
          autoCorrect={false}
          onChangeSearchText={(name) => onChange({ name })}
          onPressSearchText={take}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.select_reference_from_your_contact}
          hitSlop={12}
          onPress={() => {
            hideKeyboard();
            setOpen("contacts");
          }}
          style={styles.contacts}
        >
          <ContactIcon color={colors.basil} />
        </Pressable>
      </View>
      <PhoneField {...field("phoneNumber")} placeholder={strings.phone_number} />
      <FloatingLabelTextInput
        editable={false}
        multiline
        showArrowDownIcon
        placeholder={strings.your_position}
        value={job?.name ?? ""}
        onPressCell={() => {
          // The field can't be edited and only opens the list of jobs, but another field may still
          // have the keyboard up.
          hideKeyboard();
          setOpen("job");
        }}
      />
      <Caption color={colors.chalkboard} style={styles.title}>
        {strings.relationship}
      </Caption>
      <View style={styles.options} role="radiogroup">
        <Option
          label={strings.supervisor}
          isOn={!isCoworker}
          onPress={() => onChange({ relationship: "Supervisor", shouldSendReferral: false })}
        />
        <Option
          label={strings.coworker}
          isOn={isCoworker}
          onPress={() => onChange({ relationship: "Coworker", shouldSendReferral: true })}
        />
      </View>
      {isCoworker && canInvite ? (
        <>
          <Caption color={colors.chalkboard} style={styles.title}>
            {strings.reference_referral_title}
          </Caption>
          <View style={styles.options} role="radiogroup">
            <Option
              label={strings.yes}
              isOn={record.shouldSendReferral}
              onPress={() => onChange({ shouldSendReferral: true })}
            />
            <Option
              label={strings.no}
              isOn={!record.shouldSendReferral}
              onPress={() => onChange({ shouldSendReferral: false })}
            />
          </View>
          <BodyText2 style={styles.terms}>
            {strings.reference_referral_reward}
            <BodyText2
              bold
              accessibilityRole="link"
              onPress={() => setOpen("terms")}
              style={{ color: colors.basil }}
            >
              {strings.reference_referral_tap_here}
            </BodyText2>
            {strings.reference_referral_terms_and_conditions_details}
          </BodyText2>
        </>
      ) : null}

      {open === "contacts" ? <ContactListModal onRequestClose={close} onSubmit={take} /> : null}
      {open === "terms" ? <ReferralTermsAndConditions onRequestClose={close} /> : null}
      <ChooseWidget
        visible={open === "job"}
        title={strings.select_a_position}
        values={jobs}
        value={job}
        fetch={() => dispatch(WorkerActions.getWorkHistory())}
        onRequestClose={(picked) => {
          // Runs after a choice and after a dismissal alike. The widget is visible only through
          // `open`, so without this it would stay on the screen.
          close();
          // Nothing is picked when the widget is dismissed, and the earlier job then stays in the
          // record.
          if (picked) onChange({ workHistoryId: picked.id });
        }}
      />
    </View>
  );
}

/**
 * Draws one choice of a radio group and keeps no state. The groups above stay exclusive because
 * both of their options derive `isOn` from the same value, one of them negated. Pressing the
 * chosen option again reports the same choice and doesn't clear it.
 */
const Option = ({
  label,
  isOn,
  onPress,
}: {
  label: string;
  isOn: boolean;
  onPress: () => void;
}) => (
  <Pressable role="radio" aria-checked={isOn} onPress={onPress} style={styles.option}>
    <RadioCircle outerColor={colors.gainsboro} isOn={isOn} />
    <BodyText1 dark>{label}</BodyText1>
  </Pressable>
);

/**
 * The contact button is placed absolutely over the name row, and its `zIndex` of 2 keeps it above
 * the input. The row's own `zIndex` of 1 lifts it over the fields that follow, which would
 * otherwise be drawn on top of whatever hangs out of the row.
 */
const styles = StyleSheet.create({
  form: { paddingBottom: 30, backgroundColor: colors.white },
  name: { zIndex: 1 },
  contacts: { position: "absolute", zIndex: 2, top: 56, right: 20 },
  title: { marginTop: 24, marginBottom: 12, marginHorizontal: 20 },
  options: {
    flexDirection: "row",
    flexWrap: "wrap",
    columnGap: 30,
    rowGap: 12,
    marginHorizontal: 20,
  },
  option: { flexDirection: "row", alignItems: "center", gap: 10 },
  terms: { marginTop: 12, marginHorizontal: 20 },
});
