/*
 * Books shifts into a world and takes them through their life: "OPEN", "FILLED" once a Pro
 * accepts, "IN REVIEW" after clocking out, or "CANCELED". A shift is changed in place, so whoever
 * holds the object, `world.shifts` included, sees the change at once. Where a step has conditions,
 * they are checked before anything is written, and a refusal leaves the shift as it was. A gig
 * under way has no status of its own: it shows by `clockedInAt` without `clockedOutAt`.
 */
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Shift, ShiftBreak, ShiftRating } from "#/domain/records/shift";
import { MINUTE } from "#/domain/time/instant";
import { Refusal } from "../Refusal";
import { nextId } from "./nextId";
import { bookingRate, hoursBetween, payRate, ratesOf } from "./pay";
import type { WorldShift } from "./records/shift";
import { types } from "./vocabulary";
import type { World } from "./world";

/**
 * Four fields are required; whatever else is given replaces the default that `bookShift` would
 * set.
 */
export type Booking = Pick<Shift, "locationId" | "role" | "startsAt" | "endsAt"> &
  Partial<WorldShift>;

/**
 * All shifts of employees share this one array, so changing it through one shift changes it for
 * all.
 */
export const breaksOfEmployees: ShiftBreak[] = [
  { occurs: 2, paid: true, duration: 10, breakType: "rest" },
  { occurs: 1, paid: false, duration: 30, breakType: "meal" },
];

/**
 * Derives pay, fee and breaks from the role and the location: role 110 earns 2050 cents an hour
 * and costs the business 2870.
 */
export function bookShift(world: World, booking: Booking): WorldShift {
  const { role, startsAt, endsAt } = booking;
  const location = world.locations.find(({ id }) => id === booking.locationId);
  // Comes before `nextId`, so a refused booking uses up no id.
  if (!location) throw new Refusal(404, "This location does not exist.");
  const rate = payRate(role);
  // A role that isn't in the vocabulary is still booked, with `roleName` and `roleCode` undefined.
  const { name, code } = types.Role.find(({ value }) => value === role) ?? {};
  const employmentType = location.employmentType ?? EMPLOYMENT_TYPE._1099;
  // `booking` is spread last and so can replace any field, even `status` or `rate`. Derived fields
  // don't follow: `rates` is worked out from the role's own pay, even if the booking brings
  // another `rate`.
  const shift: WorldShift = {
    id: nextId(world, "shift"),
    status: "OPEN",
    active: true,
    organizationId: location.organizationId,
    locationName: location.name,
    locationTimezone: location.timezone,
    roleName: name,
    roleCode: code,
    rate,
    employmentType,
    rates: ratesOf({ employmentType, rate, startsAt, endsAt }),
    breaks: employmentType === EMPLOYMENT_TYPE.W2 ? breaksOfEmployees : [],
    estimatedShiftFeeRate: bookingRate(role),
    multidaySetId: null,
    waitlist: [],
    clockedInAt: null,
    clockedOutAt: null,
    remindedAt: null,
    reminderConfirmedAt: null,
    startCodeSubmittedAt: null,
    endCodeSubmittedAt: null,
    acceptedAt: null,
    updated_at: new Date().toISOString(),
    ...heldByNobody,
    ...booking,
  };
  world.shifts.push(shift);
  return shift;
}

/**
 * The fields that say who holds a shift. They start a new shift, are put back by `unaccept`, and
 * tell `withHolder` what to leave out, so a field added here takes part in all three.
 */
const heldByNobody = {
  acceptedShiftOfferId: null,
  acceptedShiftOfferUserId: null,
  acceptedShiftOfferRate: null,
  acceptedShiftFeeRate: null,
};

/** What the apps hear of a shift that nobody holds. */
export function withHolder<S extends Pick<Shift, "acceptedShiftOfferId">>(shift: S) {
  // A held shift comes back as the same object, a free one as a shallow copy in which the four
  // fields are absent instead of null.
  if (shift.acceptedShiftOfferId) return shift;
  const told = Object.entries(shift).filter(([field]) => !(field in heldByNobody));
  return Object.fromEntries(told) as S;
}

export function findShift(world: World, shiftId: unknown): WorldShift {
  // Takes ids as text too, such as "90001". Text that isn't a number becomes NaN, which equals no
  // id, and ends in the 404.
  const shift = world.shifts.find(({ id }) => id === Number(shiftId));
  if (!shift) throw new Refusal(404, "This shift does not exist.");
  return shift;
}

/**
 * Includes the given shift itself if it is in the world. Without the check for null, all single
 * shifts would count as one set.
 */
export const shiftsInSet = (world: World, { multidaySetId }: WorldShift) =>
  multidaySetId === null ? [] : world.shifts.filter((one) => one.multidaySetId === multidaySetId);

/** Every Pro has an offer of their own for each shift. */
const PEOPLE = 100_000;
/**
 * User ids must stay below 100,000, or offers of different shifts could collide. Shift 90001 and
 * user 101 give 9000100101.
 */
export const offerIdOf = (shiftId: number, userId: number) => shiftId * PEOPLE + userId;
/**
 * The way back: 9000100101 divided by 100,000 and rounded down is 90001.
 */
export const shiftIdOf = (offerId: number) => Math.floor(offerId / PEOPLE);

export function refuseTaken({ status }: WorldShift) {
  // A canceled shift is refused with the same words, as anything but "OPEN" counts as taken.
  if (status !== "OPEN") throw new Refusal(403, "This gig has already been taken.");
}

export function accept(shift: WorldShift, userId: number, at = new Date().toISOString()) {
  refuseTaken(shift);
  // Copies the rates of this moment, so a later change of the shift's rate doesn't alter what was
  // agreed.
  Object.assign(shift, {
    status: "FILLED",
    acceptedAt: at,
    acceptedShiftOfferId: offerIdOf(shift.id, userId),
    acceptedShiftOfferUserId: userId,
    acceptedShiftOfferRate: shift.rate,
    acceptedShiftFeeRate: shift.estimatedShiftFeeRate,
  });
}

/** The business still sees that somebody had accepted. */
export function unaccept(shift: WorldShift) {
  // Once clocked in, a gig can't be given back, though its status is still "FILLED".
  if (shift.status !== "FILLED" || shift.clockedInAt) {
    throw new Refusal(403, "This gig can no longer be canceled.");
  }
  // The reminder and its confirmation belonged to the former holder, so the next one starts
  // without them. `acceptedAt` is left standing on purpose.
  Object.assign(shift, {
    ...heldByNobody,
    status: "OPEN",
    remindedAt: null,
    reminderConfirmedAt: null,
  });
}

/** Asks the Pro to confirm. */
export function remind(shift: WorldShift) {
  shift.remindedAt = new Date().toISOString();
}

export function confirm(shift: WorldShift) {
  shift.reminderConfirmedAt = new Date().toISOString();
}

export function clockIn(shift: WorldShift, at: string) {
  if (shift.status === "CANCELED") throw new Refusal(403, "This gig was canceled.");
  // Keeps a second attempt from overwriting the first time.
  if (shift.clockedInAt) throw new Refusal(400, "This gig has already started.");
  shift.clockedInAt = at;
}

/**
 * Whole minutes, so that clocking in at 9:00:40 and out at a picked 9:00 passes, while 8:59 is
 * refused.
 */
const minuteOf = (time: string) => Math.floor(Date.parse(time) / MINUTE);

export function clockOut(shift: WorldShift, at: string) {
  if (!shift.clockedInAt) throw new Refusal(400, "This gig has not started.");
  if (shift.clockedOutAt) throw new Refusal(400, "This gig has already ended.");
  // Who picks the time picks no seconds.
  if (minuteOf(at) < minuteOf(shift.clockedInAt)) {
    throw new Refusal(400, "This gig can't end before it has started.");
  }
  // Compares as text, which follows time as long as both are written the way `toISOString` does.
  // Who comes early is counted from the planned start: for a 9:00 shift that ends at 13:00,
  // clocking in at 8:50 gives 4 hours and at 9:10 gives 3.83. Leaving before the planned start
  // would be negative and becomes 0.
  const isLate = shift.clockedInAt > shift.startsAt;
  Object.assign(shift, {
    status: "IN REVIEW",
    clockedOutAt: at,
    shiftDurationHours: Math.max(0, hoursBetween(isLate ? shift.clockedInAt : shift.startsAt, at)),
  });
}

/** From its first minute to its last. */
export function work(shift: WorldShift) {
  clockIn(shift, shift.startsAt);
  clockOut(shift, shift.endsAt);
}

/** The codes of a business for one day, written "YYYYMMDD". */
export function codesOf(organizationId: number, day: string) {
  // The remainder is below 9000, so adding 1000 gives four digits without a leading zero. Nothing
  // is stored: the same business and day give the same codes again.
  const code = (seed: number) => String(1000 + ((Number(day) * seed + organizationId) % 9000));
  return { shiftStartCode: code(7), shiftEndCode: code(13) };
}

/** The day on which a shift starts where it takes place, written "YYYYMMDD". */
export const dayOf = ({ startsAt, locationTimezone: timeZone }: Shift) =>
  new Intl.DateTimeFormat("sv", { timeZone }).format(new Date(startsAt)).replaceAll("-", "");

/** A right code is taken again: the clocking after it may have failed. */
export function submitCode(shift: WorldShift, kind: "start" | "end", code: unknown, at: string) {
  // The day is the local one at the location, so moving a shift past midnight there changes its
  // codes.
  const { shiftStartCode, shiftEndCode } = codesOf(shift.organizationId, dayOf(shift));
  const right = kind === "start" ? shiftStartCode : shiftEndCode;
  // Compared as text, so a code sent as a number is accepted too.
  if (String(code) !== right) throw new Refusal(400, "Wrong code.");
  shift[`${kind}CodeSubmittedAt`] = at;
}

/** By so many milliseconds, with what has happened so far. Nobody clocks in in the future. */
export function move(shift: WorldShift, by: number) {
  const moved = (time: string) => Date.parse(time) + by;
  shift.startsAt = new Date(moved(shift.startsAt)).toISOString();
  shift.endsAt = new Date(moved(shift.endsAt)).toISOString();
  if (shift.clockedInAt) {
    // Clocked in ten minutes ago and moved an hour later, it would lie 50 minutes ahead, so it
    // becomes now.
    shift.clockedInAt = new Date(Math.min(moved(shift.clockedInAt), Date.now())).toISOString();
  }
}

export function cancel(shift: WorldShift) {
  // From here on both `accept` and `clockIn` refuse the shift. Who held it stays on record.
  shift.status = "CANCELED";
  shift.active = false;
}

type Review = { recommends: boolean; comments?: string };

/** Of the business by the Pro, or the other way round. */
export function review(world: World, shift: WorldShift, userId: number, given: Review) {
  const { recommends, comments = "" } = given;
  const created_at = new Date().toISOString();
  const rating = {
    id: nextId(world, "rating"),
    shiftId: shift.id,
    userId,
    recommends,
    comments,
    created_at,
  };
  // One rating per user and shift: a second one replaces the first, under a new id.
  const isSame = (one: ShiftRating) => one.shiftId === shift.id && one.userId === userId;
  // Puts a new array in place, so a list read from `world.ratings` earlier doesn't change.
  world.ratings = [...world.ratings.filter((one) => !isSame(one)), rating];
  return rating;
}
