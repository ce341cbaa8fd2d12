/*
 * Checks the path of money from hours and rates to the texts on screen: formatting, pay,
 * durations, earnings by week and promo codes. Amounts are in cents throughout. Tests that depend
 * on the current week pass a fixed `now`, so they give the same result on any day.
 */
import { getDuration, getShiftDuration } from "#/domain/shifts/duration";
import { getGrossCents, getTotal, getTotalRawNumber } from "#/domain/shifts/pay";
import { formatDollars } from "./dollars";
import { generateEarningsRecords, generatePendingPaymentRecords } from "./earnings";
import { sumUp, weeksOf } from "./earningWeeks";
import { getDiscountText } from "./promoCodes";

// A typed "$12.5" keeps its digits 125 and so reads $1.25. Zero never gets a minus, not even where
// -40 was rounded to whole dollars.
test.each<[Parameters<typeof formatDollars>, string]>([
  [[123456], "$1,234.56"],
  [[123456789], "$1,234,567.89"],
  [[1650.4], "$16.50"],
  [["-500"], "-$5.00"],
  [["$12.5"], "$1.25"],
  [[500, { forceNegative: true }], "-$5.00"],
  [[-500, { forcePositive: true }], "$5.00"],
  [[0, { forceNegative: true }], "$0.00"],
  [[500, { omitDollarSign: true }], "5.00"],
  [[99, { omitCents: true }], "$1"],
  [[-40, { omitCents: true }], "$0"],
  [[123450, { omitCents: true }], "$1,235"],
  [[Number.NaN], ""],
  [["none"], ""],
])("%j reads %s", (args, text) => {
  expect(formatDollars(...args)).toBe(text);
});

/**
 * The shift lasts 7 hours 20 minutes. `held` adds an accepted offer, whose rate of 2000 then
 * counts instead of the one passed in.
 */
const shift = { startsAt: "2024-03-04T14:00:00Z", endsAt: "2024-03-04T21:20:00Z" };
const held = { ...shift, acceptedShiftOfferId: 7, acceptedShiftOfferRate: 2000 };

test("pay is exact to the cent, and a started cent counts", () => {
  // 1550 × 7.3333 is 11366.67, rounded up to 11367 cents. Rounding the hours to 7.33 first would
  // give 11362.
  expect(getTotal(1550, shift)).toBe("$113.67");
  expect(getTotal(1550, { ...held, shiftDurationHours: 6.25 })).toBe("$125.00");
  // Zero hours without a clock-in don't count as worked time. The schedule is used: 2000 × 7.3333,
  // rounded up, is 14667.
  expect(getTotal(1550, { ...held, shiftDurationHours: 0 })).toBe("$146.67");
  // Here somebody clocked in and left before the start, so zero hours are a real result and pay
  // nothing.
  const sentHome = { clockedInAt: "2024-03-04T13:50:00Z", clockedOutAt: "2024-03-04T13:55:00Z" };
  expect(getTotal(1550, { ...held, ...sentHome, shiftDurationHours: 0 })).toBe("$0.00");
  expect(getTotal(1550, held, true)).toBe("N/A");
  // 2001 × 3.1 is 6203.1, and the started cent makes it 6204.
  expect(getGrossCents(2001, { ...shift, shiftDurationHours: 3.1 })).toBe(6204);

  const worked = { ...held, acceptedShiftOfferRate: 1500, shiftDurationHours: 1.1 };
  expect(getTotalRawNumber(0, worked)).toBe(1650);
  // Whole numbers have no binary fractions: they tell what a rate costs for some tenths of an hour.
  const wrong: string[] = [];
  // Each rate from 1000 to 5000 meets 18 durations from 0.1 to 12 hours. A stray binary fraction
  // would show as one cent too many.
  for (let rate = 1000; rate <= 5000; rate += 1) {
    for (let tenths = 1; tenths <= 120; tenths += 7) {
      const hours = { ...held, acceptedShiftOfferRate: rate, shiftDurationHours: tenths / 10 };
      if (getTotalRawNumber(0, hours) !== Math.ceil((rate * tenths) / 10)) {
        wrong.push(`${rate} for ${tenths / 10} hours`);
      }
    }
  }
  // Collecting the failures first shows every wrong pair at once.
  expect(wrong).toEqual([]);
});

test("hours count from the later of schedule and clock-in", () => {
  const day = { startsAt: "2024-03-04T09:00:00Z", endsAt: "2024-03-04T17:00:00Z" };
  const late = {
    ...day,
    clockedInAt: "2024-03-04T09:07:45Z",
    clockedOutAt: "2024-03-04T16:07:10Z",
  };
  // `getDuration` runs to the scheduled end, not to the clock-out: from 9:07:45 to 17:00 is about
  // 7.87 hours, told as 7.88. `getShiftDuration` takes the clock-out, and 6:59:25 counts as 7.
  expect(getDuration(late)).toBe(7.88);
  // Coming five minutes early adds nothing to the 8 hours.
  expect(getDuration({ ...day, clockedInAt: "2024-03-04T08:55:00Z" })).toBe(8);
  expect(getShiftDuration(late)).toBe(7);
  // Many databases give decimals as text.
  for (const shiftDurationHours of [7.125, "7.125" as never]) {
    // A recorded duration wins over the clock times and comes back as a number, even if it was
    // text.
    expect(getShiftDuration({ ...late, shiftDurationHours })).toBe(7.125);
  }
});

test("earnings list paid and pending payments, newest week first", () => {
  // Records may be a list or an object with keys, and the date may be null. All of these must be
  // read.
  const earnings = {
    none: {
      records: [
        { balanceSummaryCreated: null, shiftRecords: [{ id: 9, shiftId: 11 }] },
        {
          balanceSummaryCreated: "12/25/2023",
          shiftRecords: [{ id: 1, shiftId: 11 }],
          nonShiftRecords: [{ id: 2, shiftId: null }],
        },
        {
          balanceSummaryCreated: "01/08/2024",
          shiftRecords: { 3: { id: 3, shiftId: 13 } },
          nonShiftRecords: {},
        },
      ],
    },
  };
  const memo = "Line Cook @ Joe's (2nd Ave), Jan 8, 2024 (7.5 hours at $15.50/hr)";
  // Gig 15 is paid in two parts, 5000 and "1250.00", which become one record of 6250 under the
  // first id, 4.
  const pending = [
    { id: 4, shiftId: 15, amount: 5000, memo },
    { id: 5, shiftId: 14, amount: 700, memo: "Busser @ Nopa (2 hours at $15/hr)" },
    { id: 6, shiftId: 15, amount: "1250.00" as never, memo },
    { id: 7, shiftId: 16, amount: 900, memo: "Busser @ Nopa, Jan 9 (2 hours)" },
    { id: 8, shiftId: 17, amount: 900 },
  ];
  const now = new Date("2024-01-10T15:00:00Z");
  const records = generateEarningsRecords(earnings, [11, null], pending, now);
  // Within a week pending payments come before paid ones, because they are put in front and the
  // sort is stable. So 4 precedes 3. The seen list holds gig 11 and null, and null covers the
  // payments without a gig: 7, 8 and 2.
  expect(records.map(({ id, isUnseen }) => [id, isUnseen])).toEqual([
    [5, true],
    // What their memos say can't be read, but the money counts.
    [7, false],
    [8, false],
    [4, true],
    [3, true],
    [1, false],
    [2, false],
    [9, false],
  ]);
  expect(records[0]).toMatchObject({ locationName: "Nopa", shiftDurationHours: 2 });
  // What is on its way stands apart from what was paid that week.
  expect(weeksOf(records).map((week) => week.length)).toEqual([3, 1, 1, 2, 1]);
  expect(records[3]).toEqual({
    id: 4,
    shiftId: 15,
    role: "Line Cook",
    locationName: "Joe's (2nd Ave)",
    shiftDate: "Jan 8, 2024",
    shiftDurationHours: 7.5,
    shiftOfferRate: 1550,
    paymentRecord: { amount: 6250 },
    balanceSummaryCreated: "01/08/2024",
    isPendingPayment: true,
    isUnseen: true,
  });
  expect(generateEarningsRecords({})).toEqual([]);

  const paid = {
    id: 1,
    shiftId: 1,
    shiftDurationHours: "2.50",
    paymentRecord: { amount: "900.00" },
  };
  // Amounts and hours are text here. Without conversion the sums would join them instead of
  // adding.
  expect(sumUp([paid as never, paid as never])).toMatchObject({ hours: 5, earnings: 1800 });
});

// The place may hold brackets and commas. Just the part after the last comma is the date, so
// "Nopa, Pier 39" stays whole.
test.each([
  ["Cook @ Nopa, Jan 9, 2024 (6 hours) at $15.00/hr", "Nopa", "Jan 9, 2024"],
  ["Cook @ Joe's (2nd Ave), Jan 9, 2024 (6hrs x $ 15 /hr)", "Joe's (2nd Ave)", "Jan 9, 2024"],
  ["Cook @ Nopa, Pier 39, 12/22/2026 (6.0 hours at $15.00/hr)", "Nopa, Pier 39", "12/22/2026"],
])("the gig of %s is read", (memo, locationName, shiftDate) => {
  const work = {
    role: "Cook",
    locationName,
    shiftDate,
    shiftDurationHours: 6,
    shiftOfferRate: 1500,
  };
  // No `now` is passed, so the week depends on today. The loose match leaves it out of the
  // comparison.
  expect(generatePendingPaymentRecords([{ id: 1, shiftId: 2, memo }])).toMatchObject([work]);
});

test("a promo code says what it takes off", () => {
  const types = [
    { value: 10, code: "FREE_SHIFTS", name: "Free shift" },
    { value: 20, code: "PERCENTAGE", name: "Percentage" },
    { value: 30, code: "DOLLARS", name: "Dollars" },
  ];
  // Without a type the first kind applies, and its code is written with a space.
  expect(getDiscountText({ value: 1 }, types)).toBe("FREE SHIFT");
  // Percentages are in hundredths, and the rest is cut, not rounded: 1550 gives 15%.
  expect(getDiscountText({ type: 20, value: 1550 }, types)).toBe("15% off one shift");
  expect(getDiscountText({ type: 20, value: 1550 }, types, true)).toBe(
    "15% off most expensive shift",
  );
  expect(getDiscountText({ type: 30, value: 2500 }, types)).toBe("$25 off one booking");
  // Type 40 isn't in the list, so there is nothing to say.
  expect(getDiscountText({ type: 40, value: 2500 }, types)).toBe("");
});
