/*
 * Runs getGigAction over one gig from 12:00 to 20:00 UTC in its successive states, with the same
 * offer and worker each time. The fixtures are spread from one another, so a change to the open
 * gig reaches every row.
 */
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { getGigAction } from "./getGigAction";

const ANA = 101;
const at = (time: string) => `2024-03-04T${time}:00Z`;

const open = {
  id: 1,
  active: true,
  startsAt: at("12:00"),
  endsAt: at("20:00"),
  acceptedShiftOfferId: null,
  acceptedShiftOfferUserId: null,
} as Shift;
const offer = { id: 9, shiftId: 1, active: true } as ShiftOffer;
const ours = { ...open, acceptedShiftOfferId: 9, acceptedShiftOfferUserId: ANA };
const worked = { ...ours, clockedInAt: at("12:00"), clockedOutAt: at("20:00") };
const theirs = { acceptedShiftOfferId: 8, acceptedShiftOfferUserId: 102 };

// Some rows sit at an edge. 20:00 is the end itself and already too late to accept, 11:51 is nine
// minutes before the start and too late to cancel, and March 19 is more than fourteen days after
// the end and too late to review.
test.each<[string, Shift, now: string, action: string | null]>([
  ["open", open, at("09:00"), "accept"],
  ["open until its end", open, at("20:00"), null],
  ["of another Pro", { ...open, ...theirs }, at("09:00"), "accept"],
  ["ours", ours, at("09:00"), "cancel"],
  ["ours, reminded", { ...ours, remindedAt: at("08:00") }, at("09:00"), "confirm"],
  ["ours, about to start", ours, at("11:51"), null],
  ["ours, under way", { ...worked, clockedOutAt: null }, at("15:00"), null],
  ["ours, worked", worked, at("21:00"), "review"],
  ["ours, rated", { ...worked, shiftRatings: [{ userId: ANA }] } as Shift, at("21:00"), null],
  ["ours, worked long ago", worked, "2024-03-19T12:00:00Z", null],
])("a gig that is %s", (_name, gig, now, action) => {
  expect(getGigAction(gig, offer, ANA, new Date(now))).toBe(action);
});
