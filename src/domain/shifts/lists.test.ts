/*
 * Checks how gigs and interviews are split into current and past work, which gig is next, and when
 * two gigs are too close. All times lie on one UTC day with the clock at 08:00, so a bare hour is
 * enough to tell past from future.
 */
import type { Interview } from "#/domain/records/hiring";
import type { Shift } from "#/domain/records/shift";
import {
  clashesWith,
  filterSuggestedOffersOverlappingWithUpcomingGigs,
  getCurrentGigsAndInterviews,
  getPastGigs,
  isNextGig,
  overlapWithOtherGigs,
} from "./lists";

const hour = (hours: number) => `2024-03-04T${String(hours).padStart(2, "0")}:00:00.000Z`;
const times = (from: number, to: number) => ({ startsAt: hour(from), endsAt: hour(to) });
const now = new Date(hour(8));

/**
 * The given fields are spread last, so they replace the defaults of a filled gig that ends at
 * 23:00.
 */
function gig(id: number, from: number, fields: Partial<Shift> = {}) {
  return { id, status: "FILLED", active: true, ...times(from, 23), ...fields } as Shift;
}

// Gig 2 is in review and clocked out, so it is past; gig 4 has no clock-out and stays current.
// Past gigs are only reversed, not sorted, so the input has to begin with the oldest.
test("current work is sorted by its start, past work begins with the latest", () => {
  const gigs = [
    gig(1, 1, { status: "PROCESSED" }),
    gig(2, 2, { status: "IN REVIEW", clockedInAt: hour(2), clockedOutAt: hour(3) }),
    gig(3, 15),
    gig(4, 7, { status: "IN REVIEW", clockedInAt: hour(7), clockedOutAt: null }),
  ];
  const interviews = [
    { id: 5, status: "ACCEPTED", active: true, ...times(12, 13) },
    { id: 6, status: "ACCEPTED", active: true, ...times(5, 6) },
  ] as Interview[];
  const ids = (list: { id: number }[]) => list.map(({ id }) => id);
  expect(ids(getCurrentGigsAndInterviews(gigs, interviews, now))).toEqual([4, 5, 3]);
  expect(ids(getPastGigs(gigs))).toEqual([2, 1]);
});

// The search takes the first match in list order. The worked gig started before 08:00 and has a
// clock-in, so it is passed over; the missed one matches by its null.
test("the next gig is the first that starts later or that nobody clocked in to", () => {
  const worked = { ...times(5, 7), clockedInAt: hour(5) };
  const missed = { ...times(6, 9), clockedInAt: null };
  const later = times(10, 12);
  expect(isNextGig(missed, [worked, missed, later], now)).toBe(true);
  expect(isNextGig(later, [worked, missed, later], now)).toBe(false);
  expect(isNextGig(later, [worked, later], now)).toBe(true);
  expect(isNextGig(later, [], now)).toBe(false);
});

test("gigs clash when their times meet", () => {
  expect(overlapWithOtherGigs(times(9, 17), [times(17, 20)])).toBe(true);
  expect(clashesWith(times(9, 17), [times(17, 20)])).toBe(false);
  expect(overlapWithOtherGigs(times(8, 20), [times(10, 12)])).toBe(true);
  expect(overlapWithOtherGigs(times(10, 12), [times(8, 20)])).toBe(true);
  expect(overlapWithOtherGigs(times(9, 16), [times(17, 20)])).toBe(false);
  // The first offer ends at 10:00, just when the gig begins, and is dropped; an offer without a
  // shift is dropped too.
  const offers = [{ shift: times(9, 10) }, { shift: times(12, 13) }, { shift: null }];
  expect(filterSuggestedOffersOverlappingWithUpcomingGigs(offers, [times(10, 11)])).toEqual([
    offers[1],
  ]);
});
