/*
 * Pins down when the checks on gigs and interviews turn true and false. A table lists time-bound
 * checks with their first and last open moment, and one shared body tests those edges to the
 * millisecond. The tests after it cover who holds a gig, what clocking in changes, and which days
 * of a set go together. The fixtures build on `gig`, so changing its times shifts the expected
 * limits too.
 */
import type { Shift } from "#/domain/records/shift";
import {
  canAccept,
  canCancel,
  canCancelInterview,
  canClockIn,
  canClockOut,
  canConfirm,
  canConfirmInterview,
  canUnaccept,
  confirmedWaittingForClockIn,
  daysFor,
  daysToAccept,
  isAccepted,
  isDelay,
  isWithinLocationUploadTimeFrame,
  shouldShowGigEndConfirmationModal,
} from "./actions";
import { getCodeDay } from "./codes";
import { canContact, shouldRenderOnsiteContact } from "./contact";

const ana = 101;
const ben = 102;

/**
 * Eight hours from 14:00 UTC, held by `ana`, with the reminder sent but not confirmed, as
 * `canConfirm` requires.
 */
const gig = {
  active: true,
  startsAt: "2024-03-04T14:00:00.000Z",
  endsAt: "2024-03-04T22:00:00.000Z",
  clockedInAt: null as string | null,
  clockedOutAt: null,
  remindedAt: "2024-03-03T14:00:00.000Z",
  reminderConfirmedAt: null,
  acceptedShiftOfferId: 7 as number | null,
  acceptedShiftOfferUserId: ana as number | null,
  onsiteContactPhone: "+12125550100",
};
const open = { ...gig, acceptedShiftOfferId: null, acceptedShiftOfferUserId: null };
/**
 * Has no offer fields at all: `acceptedShiftOfferId` is undefined rather than null, which
 * `isAccepted` takes as held.
 */
const interview = {
  id: 1,
  status: "ACCEPTED",
  active: true,
  startsAt: gig.startsAt,
  endsAt: gig.endsAt,
};

/** From ten in the evening to two. */
const night = {
  ...gig,
  locationTimezone: "America/Los_Angeles",
  startsAt: "2024-03-05T06:00:00.000Z",
  endsAt: "2024-03-05T10:00:00.000Z",
  startEndCodeRequired: true,
};

const before = "2024-03-03T";
const day = "2024-03-04T";
const after = "2024-03-05T";

// The milliseconds show which comparisons are strict: confirming must happen before 13:30, so
// 13:29:59.999 is the last moment, while the position upload includes both its limits, 13:00 and
// midnight. For the night gig, 06:00 UTC on 5 March is 22:00 on 4 March in Los Angeles. That local
// day begins at 08:00 UTC, and its codes are needed from ten minutes earlier, 07:50.
test.each<[string, (now: Date) => boolean, first: string | null, last: string | null]>([
  ["accept", (now) => canAccept(null, open, ana, now), null, `${day}21:59:59.999Z`],
  ["cancel", (now) => canCancel(gig, now), null, `${day}21:59:59.999Z`],
  ["confirm", (now) => canConfirm(gig, now), null, `${day}13:29:59.999Z`],
  ["interview", (now) => canConfirmInterview(interview, now), null, `${day}13:29:59.999Z`],
  ["clock in", (now) => canClockIn(gig, now), `${day}13:50:00.001Z`, `${day}21:59:59.999Z`],
  ["late", (now) => isDelay(gig, now), `${day}14:00:00.001Z`, `${day}21:59:59.999Z`],
  [
    "need the codes of the day on which the shift begins",
    (now) => getCodeDay(night, now) === "2024-03-04",
    `${day}07:50:00.000Z`,
    `${after}09:59:59.999Z`,
  ],
  [
    "need them until the clock-out",
    (now) => getCodeDay({ ...night, clockedInAt: night.startsAt }, now) === "2024-03-04",
    `${day}07:50:00.000Z`,
    null,
  ],
  [
    "wait for the clock-in",
    (now) => confirmedWaittingForClockIn(gig, now),
    `${before}14:00:00.001Z`,
    `${day}13:29:59.999Z`,
  ],
  [
    "call the contact",
    (now) => canContact(gig, now),
    `${before}14:00:00.001Z`,
    `${after}21:59:59.999Z`,
  ],
  [
    "position upload",
    (now) => isWithinLocationUploadTimeFrame(now, [gig]),
    `${day}13:00:00.000Z`,
    `${after}00:00:00.000Z`,
  ],
  [
    "ask for the end",
    (now) => shouldShowGigEndConfirmationModal(gig, now),
    `${day}22:30:00.000Z`,
    null,
  ],
])("%s: open from the first to the last moment", (_, isOpen, first, last) => {
  // Null leaves that side untested, as for checks without a limit there.
  if (first) {
    expect(isOpen(new Date(first))).toBe(true);
    expect(isOpen(new Date(Date.parse(first) - 1))).toBe(false);
  }
  if (last) {
    expect(isOpen(new Date(last))).toBe(true);
    expect(isOpen(new Date(Date.parse(last) + 1))).toBe(false);
  }
});

test("a gig belongs to the Pro who holds it, an interview to who sees it", () => {
  const now = new Date(`${day}10:00:00Z`);
  expect(isAccepted(gig, ana)).toBe(true);
  expect(isAccepted(gig, ben)).toBe(false);
  expect(isAccepted(gig)).toBe(true);
  expect(isAccepted(open, ana)).toBe(false);
  // A shift that nobody took may not say that it has no holder.
  expect(isAccepted({ ...interview, status: "NOT FILLED" }, ana)).toBe(false);
  expect(isAccepted(interview, ana)).toBe(true);

  // `canAccept` refuses only a gig that this same user holds; that 101 holds it doesn't stop 102,
  // as long as the offer is active.
  expect(canAccept({ active: true }, gig, ben, now)).toBe(true);
  expect(canAccept({ active: false }, gig, ben, now)).toBe(false);
  expect(canAccept(null, gig, ana, now)).toBe(false);
  expect(canUnaccept(gig, ben, now)).toBe(false);
  // Passes no user id, so the missing holder counts as held and only the state and the end time
  // decide.
  expect(canCancelInterview(interview, now)).toBe(true);
  expect(shouldRenderOnsiteContact(open)).toBe(false);
});

test("from clock-in to clock-out the Pro can only clock out", () => {
  const now = new Date(`${day}15:00:00Z`);
  const started = { ...gig, clockedInAt: `${day}13:58:00.000Z` };
  expect(canClockOut(started)).toBe(true);
  expect(canClockOut({ ...started, clockedOutAt: `${day}21:00:00.000Z` })).toBe(false);
  // 15:00 lies within the hours for clocking in, so it is `clockedInAt` alone that refuses here.
  expect(canClockIn(started, now)).toBe(false);
  expect(canCancel(started, now)).toBe(false);
  expect(canClockOut({ ...started, active: false })).toBe(false);
});

test("the days of a set are accepted together, until somebody holds one or it is canceled", () => {
  const days = [1, 2, 3].map((id) => ({ ...open, id }) as Shift);
  const [first, second, third] = days as [Shift, Shift, Shift];
  const inSet = (shiftSet: Shift[]) => ({ ...first, inMultidaySet: true, shiftSet });
  const idsOf = (shift: Shift) => daysToAccept(shift).map(({ id }) => id);
  expect(idsOf(inSet(days))).toEqual([1, 2, 3]);
  // `daysToAccept` asks whether anybody holds a day, so the Pro's own day breaks up the set just
  // as another's does, and only the gig itself remains.
  for (const holder of [ana, ben]) {
    const held = { ...second, acceptedShiftOfferId: 7, acceptedShiftOfferUserId: holder };
    expect(idsOf(inSet([first, held, third]))).toEqual([1]);
  }
  expect(idsOf(inSet([first, { ...second, status: "CANCELED" }, third]))).toEqual([1]);
  expect(idsOf(first)).toEqual([1]);

  // Whoever gave the second one back isn't expected on it.
  const [own, last] = [first, third].map((one) => ({ ...one, ...gig, id: one.id }) as Shift);
  // Days 1 and 3 take the holder from `gig`, while day 2 stays open. Since `ana` holds the gig
  // itself, `daysFor` filters the set by holder instead of asking `daysToAccept`, which would
  // return day 1 alone.
  const held = { ...own, inMultidaySet: true, shiftSet: [own, second, last] } as Shift;
  expect(daysFor(held, ana).map(({ id }) => id)).toEqual([1, 3]);
});
