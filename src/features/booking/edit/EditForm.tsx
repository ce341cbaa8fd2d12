/*
 * Edits the time, contact, attire, notes and options of a shift and submits them as a change. The
 * form starts from the shift's own values and keeps what the user picks apart from them, so that
 * `changesOf` can lay the picks over a newer copy of the shift. `submit` checks the times and
 * hands that function to `useChange`, which also supplies the new price to confirm and the way out
 * when a Pro has taken the shift. Notes, contacts and attire load separately, so parts of the form
 * can appear later or offer another try.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { chooseAttire, isAttireComplete } from "#/domain/booking/attire";
import { getLengthWarning } from "#/domain/booking/checks";
import { changeTimes, readTimes, startAt } from "#/domain/booking/hours";
import { colors } from "#/domain/constants/colors";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { getDayAndTimes } from "#/domain/shifts/texts";
import { at } from "#/domain/time/instant";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { useAfterRoll } from "#/ui/dates/useAfterRoll";
import { useDialog } from "#/ui/dialogs/useDialog";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { CalendarModal } from "../fields/CalendarModal";
import { ContactField } from "../fields/ContactField";
import { EditDatesCell } from "../fields/EditDatesCell";
import { EntryInstructions } from "../fields/EntryInstructions";
import { RequiredAttireView } from "../fields/RequiredAttireView";
import { ShiftCodesOptionCheckbox } from "../fields/ShiftCodesOptionCheckbox";
import { ShiftExclusivityToggle } from "../fields/ShiftExclusivityToggle";
import { type OpenWheels, ShiftTimes } from "../fields/ShiftTimes";
import { ShiftRequests } from "../fields/TextCell";
import { useAttire } from "../fields/useAttire";
import { useContact } from "../fields/useContact";
import { ShiftUpdateConfirmPriceDialog } from "./ShiftUpdateConfirmPriceDialog";
import { useChange } from "./useChange";
import { useOtherDays } from "./useOtherDays";

const view = "editShiftRequest";

type Props = {
  /**
   * The scene passes the stored record if it has one, so this can change while the form is open.
   */
  gig: Shift;
  location: Location;
  onDone: () => void;
  /** A Pro was faster. */
  onTaken: (draft: string) => void;
};

/** Changes a shift that no Pro holds yet. */
export function EditForm({ gig, location, onDone, onTaken }: Props) {
  // With `||` an empty zone falls back to the location's too. Reading and writing the times must
  // use this same zone, or an untouched shift would move.
  const zone = gig.locationTimezone || location.timezone;
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const organization = useBusinessState(ownOrganization);
  // The stored location, which may be newer than the one passed in; the prop serves until there is
  // one.
  const place = useBusinessState(
    ({ locationEntities }) => locationEntities.locations[gig.locationId],
  );
  const role = useBusinessState(({ typeEntities }) => typeEntities.roles[gig.role]);

  // Turns a shift into form values. It is used for the shift as shown and again in `changesOf` for
  // the copy given there, so both are read by the same rules.
  const knownOf = (shift: Shift) => {
    const { day, hours } = readTimes(shift, zone);
    return {
      day,
      // Each by itself: a colleague may have moved the other one.
      ...hours,
      startEndCodeRequired: shift.startEndCodeRequired ?? false,
      // A shift that is kept for some Pros can only be kept for them or opened to all.
      isForAll: !shift.exclusivityType,
    };
  };
  const [form, pick, over] = useForm(knownOf(gig));
  const { day, startEndCodeRequired } = form;
  // Whether it ends on the next day depends on both.
  const hours = startAt(form, form.start);
  // Tells which wheel is open, and so which of the two times a change belongs to.
  const [wheels, setWheels] = useState<OpenWheels>(null);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // Shown beside the times, and it also stops `submit`.
  const warning = getLengthWarning(hours);

  // Undefined means that nobody has typed. An empty text is a choice, to clear the notes, so the
  // code tests with `??` and not `||`.
  const [typedMemo, typeMemo] = useState<string>();
  // Undefined until loaded, which keeps the notes field hidden: nobody can write over notes they
  // haven't seen.
  const [memo, setMemo] = useState<string>();
  const memoLoad = useFreshRecord(async () => {
    const result = await dispatch(BusinessActions.getShiftMemo(gig.id));
    // A shift without notes gives an empty text, so the field still appears.
    if (isSuccess(result)) setMemo(result.response.memo ?? "");
    return result;
  }, gig.id);

  const contacts = useContact(gig.locationId, [{ id: gig.onsiteContactId }]);
  // The list may lack whom the shift names, or not come at all.
  const contact = contacts.contact ?? (gig.onsiteContactId ? { id: gig.onsiteContactId } : null);
  // The shift's own attire is passed as a function, and `attireOf` serves again below to compare
  // and to fill in.
  const attires = useAttire(gig.locationId, role, () => attireOf(gig));

  const otherDays = useOtherDays();
  // What was changed here can only be asked for then.
  const change = useChange(gig, otherDays, onDone, (shift, { startsAt, endsAt, memo = "" }) => {
    // The times go into the draft only if they were moved. With untouched times and no notes the
    // draft is an empty text, which still opens the request form, since the scene tests for null.
    const isMoved = startsAt !== shift.startsAt || endsAt !== shift.endsAt;
    const times = isMoved ? getDayAndTimes({ startsAt, endsAt, locationTimezone: zone }) : "";
    onTaken([times, memo].filter(Boolean).join("\n"));
  });

  /** What was chosen here, and all else as the shift is by now. */
  const changesOf =
    contact &&
    ((shift: Shift) => {
      // This `form` hides the outer one: the picks are laid over the values of the given shift. If
      // a colleague moved the end and the user picked a new start, the result has both.
      const form = over(knownOf(shift));
      // Compared with the shift as shown, but filled from the one passed in. An untouched contact
      // therefore keeps a colleague's newer choice instead of putting the old one back. The attire
      // below follows the same rule.
      const isContactKept = contact.id === gig.onsiteContactId;
      // `attireOf` passes null for a missing id, so a missing id on the shift has to become null
      // before the two are compared.
      const isAttireKept = attires.attire.id === (gig.attireId ?? null);
      return {
        ...changeTimes(shift, form.day, startAt(form, form.start), zone),
        memo: typedMemo,
        contact: isContactKept && shift.onsiteContactId ? { id: shift.onsiteContactId } : contact,
        attire: isAttireKept ? attireOf(shift) : attires.attire,
        startEndCodeRequired: form.startEndCodeRequired,
        exclusivityType: form.isForAll ? null : (shift.exclusivityType ?? null),
      };
    });

  function submit() {
    // Without a contact there is nothing complete to send. The button is disabled then too.
    if (!changesOf) return;
    // Run on the shown shift just to learn the start that would be sent. The function itself goes
    // to `change.run`, so that it can be applied to another copy.
    const { startsAt } = changesOf(gig);
    // Its own start may have passed while nobody took it. Nobody could take another one that has.
    const isOver = startsAt !== gig.startsAt && at(startsAt) <= Date.now();
    // A start that is over comes before the warning about the length, as one dialog shows one
    // reason.
    const refusal = isOver ? "This start time is over. Please choose a later one." : warning;
    if (!refusal) return change.run(changesOf);
    dialog.show({
      title: "Warning",
      titleColor: colors.brandRed,
      subTitle: refusal,
      negativeText: "OK",
    });
  }

  // Shared by the date, notes and contact fields, so the wheels don't stay open under another
  // input.
  const hideWheels = useAfterRoll(() => setWheels(null));
  return (
    <>
      <ScrollViewContainer
        isInert={change.isBusy}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        <EditDatesCell
          title="START DATE"
          days={[day]}
          onPress={() => {
            // Called before the calendar opens, so that the wheels are dismissed first.
            hideWheels();
            setIsCalendarOpen(true);
          }}
        />
        <ShiftTimes
          hours={hours}
          warning={warning}
          open={wheels}
          onOpen={setWheels}
          onChange={({ start, end, endsNextDay }) =>
            pick({ ...(wheels === "start" ? { start } : { end }), endsNextDay })
          }
        />
        <EntryInstructions location={place ?? location} view={view} />
        {memoLoad.error ? <TryAgain {...memoLoad} /> : null}
        {memoLoad.isFirst ? activityIndicator("small") : null}
        {memo !== undefined ? (
          <ShiftRequests text={typedMemo ?? memo} onChange={typeMemo} onPress={hideWheels} />
        ) : null}
        {attires.load.error ? <TryAgain {...attires.load} /> : null}
        <RequiredAttireView {...attires} onChange={attires.pick} />
        <ContactField contacts={contacts} view={view} onPress={hideWheels} />
        {organization?.optInExclusiveShifts ? (
          <ShiftExclusivityToggle
            key={gig.exclusivityType}
            organizationId={gig.organizationId}
            locationId={gig.locationId}
            role={gig.role}
            booked={gig.exclusivityType ?? null}
            setExclusivity={(type) => pick({ isForAll: type === null })}
          />
        ) : null}
        {organization?.optInShiftCode ? (
          <ShiftCodesOptionCheckbox
            isChecked={startEndCodeRequired}
            onPress={() => pick({ startEndCodeRequired: !startEndCodeRequired })}
          />
        ) : null}
      </ScrollViewContainer>
      <ActionButtonView
        fixed
        title="SUBMIT"
        isDisabled={!changesOf || !isAttireComplete(attires.attire)}
        isLoading={change.isBusy}
        onPress={submit}
      />
      {isCalendarOpen ? (
        <CalendarModal
          day={day}
          zone={zone}
          onSubmit={(picked) => {
            // Closes the calendar and keeps the day as a pick. The hours are worked out from the
            // day again at the next render, including whether they end on the next day.
            setIsCalendarOpen(false);
            pick({ day: picked });
          }}
          onRequestClose={() => setIsCalendarOpen(false)}
        />
      ) : null}
      {change.newPrice && changesOf ? (
        <ShiftUpdateConfirmPriceDialog
          shift={gig}
          day={day}
          hours={hours}
          currentRate={gig.estimatedShiftFeeRate ?? 0}
          newRate={change.newPrice.rate}
          onClose={change.rejectPrice}
          onSubmit={() => change.acceptPrice(changesOf)}
        />
      ) : null}
      {otherDays.modal}
    </>
  );
}

/**
 * Gives the attire fields one shape, with null and empty texts for what is missing, so that a
 * shift without attire can be compared and sent like any other.
 */
const attireOf = ({ attireId, attireName, attireDescription }: Shift) =>
  chooseAttire({
    id: attireId ?? null,
    name: attireName ?? "",
    description: attireDescription ?? "",
  });

const styles = StyleSheet.create({ form: { gap: 24, padding: 20 } });
