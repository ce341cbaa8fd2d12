import { useState } from "react";
import { StyleSheet } from "react-native";
import { chooseAttire, isAttireComplete } from "#/domain/booking/attire";
import { getLengthWarning } from "#/domain/booking/checks";
import { changeTimes, readTimes } from "#/domain/booking/hours";
import { colors } from "#/domain/constants/colors";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import { navigate } from "#/navigation/navigation";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { useDialog } from "#/ui/dialogs/useDialog";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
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
import { tellOutcome } from "../fields/tellOutcome";
import { useAttire } from "../fields/useAttire";
import { useContact } from "../fields/useContact";
import { ShiftUpdateConfirmPriceDialog } from "./ShiftUpdateConfirmPriceDialog";
import { useChange } from "./useChange";
import { useOtherDays } from "./useOtherDays";

const view = "editShiftRequest";

type Props = { gig: Shift; location: Location };

/** Changes a shift that no Pro holds yet. */
export function EditForm({ gig, location }: Props) {
  const zone = gig.locationTimezone || location.timezone;
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const organization = useBusinessState(ownOrganization);
  const place = useBusinessState(
    ({ locationEntities }) => locationEntities.locations[gig.locationId],
  );
  const role = useBusinessState(({ typeEntities }) => typeEntities.roles[gig.role]);

  const [{ day, hours }, setTimes] = useState(() => readTimes(gig, zone));
  const [wheels, setWheels] = useState<OpenWheels>(null);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const warning = getLengthWarning(hours);

  const [typedMemo, typeMemo] = useState<string>();
  const [memo, setMemo] = useState<string>();
  const memoLoad = useLoad(async () => {
    const result = await dispatch(BusinessActions.getShiftMemo(gig.id));
    if (isSuccess(result)) setMemo(result.response.memo ?? "");
    return result;
  });

  const contacts = useContact(gig.locationId, [{ id: gig.onsiteContactId }]);
  // The list may lack whom the shift names, or not come at all.
  const contact = contacts.contact ?? (gig.onsiteContactId ? { id: gig.onsiteContactId } : null);
  const attires = useAttire(gig.locationId, role, () => attireOf(gig));
  const [startEndCodeRequired, setStartEndCodeRequired] = useState(
    gig.startEndCodeRequired ?? false,
  );
  const [exclusivityType, setExclusivityType] = useState(gig.exclusivityType ?? null);

  const otherDays = useOtherDays();
  const change = useChange(gig, otherDays.find, ({ response }) => {
    if (response) return otherDays.show(response);
    tellOutcome("editShift", "success", "Gig has been successfully updated!", () =>
      navigate("Calendar"),
    );
  });

  const changes = contact && {
    ...changeTimes(gig, day, hours, zone),
    memo: typedMemo ?? memo,
    contact,
    attire: attires.attire,
    startEndCodeRequired,
    exclusivityType,
  };

  function submit() {
    if (!changes) return;
    // Its own start may have passed while nobody took it. Nobody could take another one that has.
    const isOver = changes.startsAt !== gig.startsAt && at(changes.startsAt) <= Date.now();
    const refusal = isOver ? "This start time is over. Please choose a later one." : warning;
    if (!refusal) return change.run(changes);
    dialog.show({
      title: "Warning",
      titleColor: colors.brandRed,
      subTitle: refusal,
      negativeText: "OK",
    });
  }

  const hideWheels = () => setWheels(null);
  return (
    <>
      <ScrollViewContainer keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <EditDatesCell
          title="START DATE"
          days={[day]}
          onPress={() => {
            hideWheels();
            setIsCalendarOpen(true);
          }}
        />
        <ShiftTimes
          hours={hours}
          warning={warning}
          open={wheels}
          onOpen={setWheels}
          onChange={(changed) => setTimes({ day, hours: changed })}
        />
        <EntryInstructions location={place ?? location} view={view} />
        {memoLoad.error ? <TryAgain {...memoLoad} /> : null}
        {memoLoad.isFirst ? activityIndicator("small") : null}
        {memo !== undefined ? (
          <ShiftRequests text={typedMemo ?? memo} onChange={typeMemo} onPress={hideWheels} />
        ) : null}
        <RequiredAttireView {...attires} onChange={attires.pick} />
        <ContactField contacts={contacts} view={view} onPress={hideWheels} />
        {organization?.optInExclusiveShifts ? (
          <ShiftExclusivityToggle
            organizationId={gig.organizationId}
            locationId={gig.locationId}
            role={gig.role}
            booked={gig.exclusivityType ?? null}
            setExclusivity={setExclusivityType}
          />
        ) : null}
        {organization?.optInShiftCode ? (
          <ShiftCodesOptionCheckbox
            isChecked={startEndCodeRequired}
            onPress={() => setStartEndCodeRequired(!startEndCodeRequired)}
          />
        ) : null}
      </ScrollViewContainer>
      <ActionButtonView
        fixed
        title="SUBMIT"
        isDisabled={!changes || !isAttireComplete(attires.attire)}
        isLoading={change.isBusy}
        onPress={submit}
      />
      {isCalendarOpen ? (
        <CalendarModal
          day={day}
          zone={zone}
          onSubmit={(picked) => {
            setIsCalendarOpen(false);
            setTimes({ day: picked, hours });
          }}
          onRequestClose={() => setIsCalendarOpen(false)}
        />
      ) : null}
      {change.newPrice && changes ? (
        <ShiftUpdateConfirmPriceDialog
          shift={gig}
          day={day}
          hours={hours}
          currentRate={gig.estimatedShiftFeeRate ?? 0}
          newRate={change.newPrice.rate}
          onClose={change.rejectPrice}
          onSubmit={() => change.acceptPrice(changes)}
        />
      ) : null}
      {otherDays.modal}
    </>
  );
}

const attireOf = ({ attireId, attireName, attireDescription }: Shift) =>
  chooseAttire({
    id: attireId ?? null,
    name: attireName ?? "",
    description: attireDescription ?? "",
  });

const styles = StyleSheet.create({ form: { gap: 24, padding: 20 } });
