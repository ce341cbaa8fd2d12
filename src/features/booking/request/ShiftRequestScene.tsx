/*
 * Draws the form on which shifts are ordered and ties its parts together. useRequest holds what
 * was typed or picked and derives from it either a complete order or null. useReview checks that
 * order, asks about what is unusual and opens the summary, and it passes on the run function of
 * useOrder, so that the answer to the order arrives here. The fields write back through the pick
 * functions and setSchedule; the only state of the form's own is which time wheels are open and
 * whether the order is in. While an order is under way the fields are inert and closing does
 * nothing.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getRefusal, getTimeWarning } from "#/domain/booking/checks";
import { notServed } from "#/domain/booking/notServed";
import type { RecentShift } from "#/domain/booking/recentShifts";
import { canAddPros, canBeMultiday, setDays } from "#/domain/booking/schedule";
import { getWorkedDays } from "#/domain/booking/summary";
import { colors } from "#/domain/constants/colors";
import { navigate, navigateTo } from "#/navigation/navigation";
import { useBackKey } from "#/navigation/useBackKey";
import { useScreen } from "#/navigation/useScreen";
import { isSecondPress } from "#/platform/device/backKey";
import { useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useAfterRoll } from "#/ui/dates/useAfterRoll";
import { TryAgain } from "#/ui/display/TryAgain";
import { useNow } from "#/ui/hooks/useNow";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import type { FieldScroll } from "#/ui/keyboard/FieldScrollView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { ContactField } from "../fields/ContactField";
import { EntryInstructions } from "../fields/EntryInstructions";
import { RequiredAttireView } from "../fields/RequiredAttireView";
import { type OpenWheels, ShiftTimes } from "../fields/ShiftTimes";
import { ShiftRequests } from "../fields/TextCell";
import { DatesField } from "./DatesField";
import { LocationField } from "./LocationField";
import { MultidayFields } from "./MultidayFields";
import { OrderInModal } from "./OrderInModal";
import { RecentlyBookedShiftsView } from "./RecentlyBookedShiftsView";
import { RepeatFields } from "./RepeatFields";
import { RoleField } from "./RoleField";
import { useOrder } from "./useOrder";
import { useRequest } from "./useRequest";
import { useReview } from "./useReview";

/**
 * One name for the reports of this scene and of the fields that are given it. useReview and
 * useOrder write the same name out themselves, so a change here has to be made there too.
 */
const view = "shiftRequest";

/** Orders shifts. It stays open beneath the summary, and tells what became of the order. */
export function ShiftRequestScene() {
  const { params } = useScreen("ShiftRequest");
  // The day only seeds the schedule: when the form is created, and once more when the first
  // location brings its time zone. A later change of the parameter doesn't by itself move the days
  // on the form.
  const request = useRequest(params.selectedDate);
  const { location, role, schedule, setSchedule, attires, recentShifts } = request;
  const zone = location?.timezone;
  // Taken anew with the current minute, since a start that was fine when it was picked can come
  // too close while the form lies open. The empty object lets the check run before there is a
  // location. The same text goes to the times below and, through useReview, to the disclaimer.
  const warning = getTimeWarning(schedule, location ?? {}, useNow("minute"));
  // Null means that the wheels are closed.
  const [wheels, setWheels] = useState<OpenWheels>(null);
  const hideWheels = useAfterRoll(() => setWheels(null));
  // The earlier shift gives its hours, and its role only if this location offers it. The days and
  // the number of Pros stay as they are on the form.
  const repeat = useAfterRoll((shift: RecentShift) => {
    hideWheels();
    request.repeatShift(shift);
  });
  const scroll = useRef<FieldScroll>(null);
  const times = useRef<View>(null);
  function openWheels(open: OpenWheels) {
    // Only a schedule without hours goes through setDays here, with its own days unchanged. Hours
    // that were picked or repeated must survive a second opening of the wheels.
    if (!schedule.hours) setSchedule(setDays(schedule, schedule.days, zone));
    setWheels(open);
  }
  // There may be no room for the wheels below the times.
  useEffect(() => {
    // An effect, because the wheels have to be drawn before there is anything to scroll to. Null
    // lets go of the times once the wheels are closed.
    scroll.current?.keepInSight(wheels ? times.current : null);
  }, [wheels]);

  // Set when the order is booked and not taken back: the modal is left for the calendar, not for
  // the form, which would otherwise offer the same order again.
  const [isOrderIn, setIsOrderIn] = useState(false);
  // The check is handed over as a function because time goes by on the summary. useOrder calls it
  // right before sending, unless an earlier attempt is still in doubt, and passes it on to
  // placeOrder as well.
  const order = useOrder(
    () => getRefusal(schedule, location ?? {}),
    () => {
      setIsOrderIn(true);
      KelvoAnalytics.track("orderInModal", { view });
    },
  );
  // order.run isn't called here. It travels to the summary among the navigation parameters, while
  // disclaimer is an element, or null, that has to be drawn below.
  const { review, disclaimer } = useReview(request, warning, order.run);

  const organization = useBusinessState(ownOrganization);
  // Compared with true, so that a missing experiment counts as switched off. The question also
  // needs a schedule that can be multiday.
  const canAskForOnePro = useBusinessState(
    ({ me }) => me.experiments.MultidayShifts?.multidayShiftsEnabled === true,
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once. How to enter the locations is nobody else's business.
  useEffect(() => {
    // The rest pattern makes a copy, so the record in the state keeps its locations. Without an
    // organization the empty object prevents a failure, and the report goes out without an id.
    const { locations, ...business } = organization ?? {};
    KelvoAnalytics.screen(view, { organizationId: organization?.id, organization: business });
  }, []);

  // An order that is under way is answered here.
  const close = () => order.isBusy || navigate("Calendar");
  // A second press would lose all that was typed.
  useBackKey(() => isSecondPress() || close());

  // The bar, the button and both modals stand outside the scroll view, so isInert doesn't reach
  // them. That is why close looks at order.isBusy itself and the button is told of it separately.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="BOOK SHIFT" showClose onPressLeft={close} />
      {/* Who steps back sees what is being ordered, and changes it only once that is answered. */}
      <ScrollViewContainer ref={scroll} isInert={order.isBusy} keyboardShouldPersistTaps="handled">
        <Pressable accessible={false} focusable={false} onPress={hideWheels} style={styles.form}>
          <LocationField
            locations={request.locations}
            load={request.locationLoad}
            location={location}
            onChange={request.pickLocation}
            onPress={hideWheels}
            onAdd={() => {
              KelvoAnalytics.track("addLocation", { action: "onPress", view });
              // The new location doesn't come back as a result. useRequest sees it appear in the
              // state and picks it, provided that LocationDetail is still in front.
              navigate("LocationDetail", { organization });
            }}
          />
          {location && !location.regionId ? <Text style={styles.warning}>{notServed}</Text> : null}
          {recentShifts.length > 0 ? (
            <RecentlyBookedShiftsView shifts={recentShifts} onSelect={repeat} />
          ) : null}
          <RoleField
            roles={location && request.offeredRoles}
            role={role}
            onChange={request.pickRole}
            number={schedule.number}
            onChangeNumber={
              canAddPros(schedule) ? (number) => setSchedule({ ...schedule, number }) : undefined
            }
            onPress={hideWheels}
          />
          {attires.load.error ? <TryAgain {...attires.load} /> : null}
          <RequiredAttireView
            // Another row begins at its own choice.
            key={`${location?.id} ${role?.value}`}
            {...attires}
            onChange={attires.pick}
          />
          <RepeatFields
            schedule={schedule}
            zone={zone}
            onChange={setSchedule}
            onOpen={(list) => scroll.current?.keepInSight(list)}
          />
          <DatesField schedule={schedule} zone={zone} onChange={setSchedule} onPress={hideWheels} />
          <View ref={times}>
            <ShiftTimes
              hours={schedule.hours}
              warning={warning}
              open={wheels}
              onOpen={openWheels}
              onChange={(hours) => setSchedule({ ...schedule, hours })}
            />
          </View>
          {canAskForOnePro && canBeMultiday(schedule) ? (
            <MultidayFields
              multidayType={schedule.multidayType}
              onChange={(multidayType) => setSchedule({ ...schedule, multidayType })}
            />
          ) : null}
          {location ? <EntryInstructions location={location} view={view} /> : null}
          {request.earlierLoad.error ? <TryAgain {...request.earlierLoad} /> : null}
          <ShiftRequests text={request.memo} onChange={request.typeMemo} onPress={hideWheels} />
          <ContactField contacts={request.contacts} view={view} onPress={hideWheels} />
        </Pressable>
      </ScrollViewContainer>
      <ActionButtonView
        fixed
        title="REVIEW ORDER"
        isDisabled={!request.order}
        isLoading={order.isBusy}
        onPress={review}
      />
      {disclaimer}
      <OrderInModal
        visible={isOrderIn}
        // A push may have opened another tab meanwhile.
        onRequestClose={() => navigateTo("Calendar", { selectedDate: getWorkedDays(schedule)[0] })}
      />
    </View>
  );
}

/**
 * The form puts 24 between its children. The margin of -12 leaves 12 above the warning, so that it
 * reads as part of the location field.
 */
const styles = StyleSheet.create({
  form: { gap: 24, padding: 20 },
  warning: {
    marginTop: -12,
    fontFamily: "ProximaNova-Regular",
    fontSize: 14,
    color: colors.brandRed,
  },
});
