/*
 * Shows one shift with the buttons that fit its state. The shift comes from the store through
 * useShift, and its location and role are looked up by the ids it carries. The clock and the
 * clock-in time together decide whether it has started, which swaps the buttons for changes for a
 * way to get in touch. One cancel object is shared by the buttons, the loading state and the
 * modal, so all three follow the same cancellation.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_HEIGHT } from "#/domain/constants/sizes";
import { at } from "#/domain/time/instant";
import { useScreen } from "#/navigation/useScreen";
import { isFake } from "#/state/business/shifts/days";
import { useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useByClock } from "#/ui/hooks/useNow";
import { CancelRecurringShiftModal } from "../cancel/CancelRecurringShiftModal";
import { SHIFT_CHANGED } from "../cancel/cancelShift";
import { useCancel } from "../cancel/useCancel";
import { useMissingLocations } from "../shift/useMissingLocations";
import { ContactUs } from "./ContactUs";
import { ShiftButtons } from "./ShiftButtons";
import { ShiftDetailView } from "./ShiftDetailView";
import { useShift } from "./useShift";

/** One shift of a business, or a day of a standing series that has no shift yet. */
export function ShiftDetailsScene() {
  const { params, goBack } = useScreen("ShiftDetail");
  // A number as gigId means a real shift, a string a day of a series; useShift picks its request
  // by that.
  const { gigId, organizationId, selectedDate, isReadOnly = false } = params;
  const { gig, isFirst, isLoading, error, reload } = useShift(organizationId, gigId);
  // Hooks must run before the shift is known too, so 0 stands in for the missing id. The lookup of
  // the role below does the same.
  const location = useBusinessState(
    ({ locationEntities }) => locationEntities.locations[gig?.locationId ?? 0],
  );
  const role = useBusinessState(({ typeEntities }) => typeEntities.roles[gig?.role ?? 0]);
  const roleName = gig?.roleName ?? role?.name ?? "";
  // The comparison is strict, so the exact minute of the start doesn't count yet. With a start at
  // 9:00 and a clock-in at 8:50, this is false but hasStarted below is true.
  const isTime = useByClock((now) => at(now) > at(gig?.startsAt));
  // A Pro can begin some minutes early.
  const hasStarted = isTime || Boolean(gig?.clockedInAt);
  const cancel = useCancel(goBack);
  useMissingLocations(gig ? [gig] : []);

  // A fake shift leaves this undefined, and so no screen view is reported for it.
  const shownId = gig && !isFake(gig) ? gig.id : undefined;
  const locationId = gig?.locationId;
  // Depends on the two ids and not on the shift, so an update of its other fields doesn't report
  // the screen again.
  useEffect(() => {
    if (shownId) KelvoAnalytics.screen("shiftDetailsScene", { shiftId: shownId, locationId });
  }, [shownId, locationId]);

  function renderBody() {
    // The shift is checked first, so one that is already known stays on screen while a reload runs
    // or after it fails.
    if (!gig) {
      // A shift can be gone from the store while its cancellation is still running. Waiting here
      // keeps the message about a changed shift from showing in between.
      if (isFirst || isLoading || cancel.isBusy) return activityIndicator("large");
      return <TryAgain error={error ?? SHIFT_CHANGED} reload={reload} />;
    }
    // Needs a shift that hasn't started, so it is never true together with hasStarted. A canceled
    // or read-only shift that lies ahead gets neither, and the bar is left out.
    const canChange = !hasStarted && !isReadOnly && gig.status !== "CANCELED";
    return (
      <>
        <ShiftDetailView gig={gig} location={location} role={role} roleName={roleName} />
        {hasStarted || canChange ? (
          <View style={styles.buttons}>
            {hasStarted ? <ContactUs /> : null}
            {canChange ? (
              <ShiftButtons {...{ gig, location, roleName, selectedDate, cancel }} />
            ) : null}
          </View>
        ) : null}
      </>
    );
  }

  // The modal stands outside renderBody and takes its shift from the cancel object, so it doesn't
  // depend on the shift still being in the store.
  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack onPressLeft={goBack} />
      {renderBody()}
      {cancel.choosing ? (
        <CancelRecurringShiftModal
          gig={cancel.choosing}
          onSubmit={cancel.choose}
          onRequestClose={cancel.dismiss}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  buttons: {
    flexDirection: "row",
    gap: 10,
    minHeight: ACTION_BUTTON_HEIGHT,
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
});
