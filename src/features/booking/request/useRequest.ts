import { useEffect, useState } from "react";
import { chooseAttire, isAttireComplete, noAttire } from "#/domain/booking/attire";
import { isScheduleComplete } from "#/domain/booking/checks";
import { getFirstDay, laterDay } from "#/domain/booking/days";
import { readPreferences } from "#/domain/booking/preferences";
import { getRecentShifts, type RecentShift } from "#/domain/booking/recentShifts";
import { getLocationRoles } from "#/domain/booking/roles";
import { createSchedule, isStanding, type Schedule } from "#/domain/booking/schedule";
import { createSummary } from "#/domain/booking/summary";
import { RECENT_SHIFTS_FETCH_LIMIT } from "#/domain/constants/booking";
import type { Teammate } from "#/domain/records/booking";
import type { Location } from "#/domain/records/organization";
import { isInFront } from "#/navigation/navigation";
import { rowsOf } from "#/state/answers";
import { nothingToAsk } from "#/state/api/call";
import { askAside, askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { useAsk } from "#/ui/hooks/useAsk";
import { useLoad } from "#/ui/hooks/useLoad";
import { useNews } from "#/ui/hooks/useNews";
import { useAttire } from "../fields/useAttire";
import { useContact } from "../fields/useContact";
import { useFirstLocation } from "./useFirstLocation";

export type Request = ReturnType<typeof useRequest>;

/**
 * What the form orders. It keeps only what the user has typed or picked. All else follows from that and
 * from earlier orders, so that no late answer can take the place of a choice.
 */
export function useRequest(selectedDay?: string) {
  const dispatch = useAppDispatch();
  const roles = useBusinessState(({ typeEntities }) => typeEntities.roles);
  const { id: myUserId, organizationId } = useBusinessState(({ me }) => me);

  const [schedule, setSchedule] = useState(() => createSchedule(selectedDay));
  const { locations, locationLoad, location, pickLocation } = useLocation((next, isFirst) =>
    setSchedule((last) => {
      // Hours that were picked stay, and are checked there.
      if (last.hours) return last;
      const isNew = isFirst && !isStanding(last);
      const { days } = isNew ? createSchedule(selectedDay, next.timezone) : last;
      return moveToToday({ ...last, days }, next);
    }),
  );
  const locationId = location?.id ?? 0;

  const [pickedRole, pickRole] = useRoleToBook();
  const offeredRoles = getLocationRoles(location, roles);
  const role = offeredRoles.find(({ value }) => value === pickedRole);

  const preferences = useBusinessState((state) => state.preferences[locationId]) ?? [];
  const earlier = readPreferences(preferences, role?.value);
  const [team, setTeam] = useState<Teammate[]>([]);
  const earlierLoad = useLoad(async () => {
    if (!location) return nothingToAsk;
    const users = askAside(() => dispatch(BusinessActions.getOrgUsers(organizationId ?? 0)));
    const found = await askTwice(() =>
      dispatch(BusinessActions.getLocationPreferences(locationId)),
    );
    // Later they would take away a contact whom the user has read already.
    setTeam(rowsOf(await users));
    return found;
  }, locationId);
  const accountId = location?.billingAccountId;
  const questions = [
    () => dispatch(BusinessActions.findLocationShifts(locationId, RECENT_SHIFTS_FETCH_LIMIT)),
    ...(accountId
      ? [() => dispatch(BusinessActions.getBillingAccountDefaultChargeMethod(accountId))]
      : []),
  ];
  useAsk(location ? questions : [], locationId);

  const lastUserId = useBusinessState(
    (state) =>
      state.onsiteContacts[locationId]?.find(({ id }) => id === earlier.onsiteContactId)?.userId,
  );
  // Without a list of the users nobody knows who has left.
  const hasLeft = lastUserId && team.length > 0 && team.every(({ id }) => id !== lastUserId);
  const contacts = useContact(
    locationId,
    [hasLeft ? {} : { id: earlier.onsiteContactId }, { userId: myUserId }],
    myUserId,
  );
  const attires = useAttire(locationId, role, (offered) => {
    const worn = offered.find(({ id }) => id === earlier.attireId);
    return worn ? chooseAttire(worn) : noAttire;
  });
  const [typedMemo, typeMemo] = useState<string>();
  const memo = typedMemo ?? earlier.memo ?? "";

  const booked = useBusinessState((state) => state.locationShifts[locationId]) ?? [];

  function getOrder() {
    const { hours } = schedule;
    const { contact } = contacts;
    const { attire } = attires;
    // What was ordered here before would still fill in a part of it.
    const isLoading = earlierLoad.isFirst || contacts.load.isFirst || attires.load.isFirst;
    if (!location || !role || !contact || !hours || isLoading) return null;
    if (!isScheduleComplete(schedule) || !isAttireComplete(attire)) return null;
    const order = { schedule: { ...schedule, hours }, role: role.value, contact, memo, attire };
    const summary = createSummary(order, location);
    return { location, summary, knowsLast: !earlierLoad.error && !attires.load.error };
  }

  return {
    locations,
    locationLoad,
    location,
    pickLocation,
    offeredRoles,
    role,
    pickRole,
    recentShifts: getRecentShifts(booked, roles),
    /** Books the same again on the days of this form. */
    repeatShift({ role: { value }, hours }: RecentShift) {
      if (offeredRoles.some((one) => one.value === value)) pickRole(value);
      setSchedule((last) => ({ ...last, hours }));
    },
    schedule,
    setSchedule,
    contacts,
    attires,
    earlierLoad,
    memo,
    typeMemo,
    /** Null as long as something is missing. */
    order: getOrder(),
  };
}

/** Its calendar may be a day ahead. */
function moveToToday(schedule: Schedule, { timezone }: Location): Schedule {
  const today = getFirstDay(timezone);
  return { ...schedule, days: schedule.days.map((day) => laterDay(day, today)) };
}

/** The form goes on with a location that is created. */
function useLocation(onChange: (location: Location, isFirst: boolean) => void) {
  const dispatch = useAppDispatch();
  const organization = useBusinessState(ownOrganization);
  const known = useBusinessState(({ locationEntities }) => locationEntities.locations);
  const locations = Object.values(known).filter(({ active }) => active);
  const [pickedId, pick] = useState<number>();
  // A colleague may have opened a place, or closed one.
  const locationLoad = useLoad(
    async () =>
      organization ? dispatch(BusinessActions.getOrgLocations(organization.id)) : nothingToAsk,
    organization?.id,
  );
  function pickLocation(location: Location) {
    pick(location.id);
    onChange(location, pickedId === undefined);
  }
  const first = useFirstLocation(locations, !locationLoad.isFirst && !locationLoad.error);
  useNews(pickedId === undefined ? first : undefined, pickLocation);
  useNews(
    useBusinessState(({ newGig }) => newGig.location),
    (location) => {
      // Who has turned back from its form may have chosen another one since.
      if (isInFront("LocationDetail")) pickLocation(location);
    },
  );
  const location = locations.find(({ id }) => id === pickedId);
  return { locations, locationLoad, location, pickLocation };
}

/** A link or a past Pro can name the role of the next form. */
function useRoleToBook() {
  const dispatch = useAppDispatch();
  const named = useBusinessState(({ newGig }) => newGig.roleIdToBook);
  const [role, pick] = useState<number>();
  useEffect(() => {
    if (!named) return;
    pick(named);
    dispatch(BusinessActions.setRoleToBook(""));
  }, [named, dispatch]);
  return [role, pick] as const;
}
