/*
 * Shows the widgets for a gig: its summary, the next and the running gig, schedules over several
 * days, and pay rates. The records build on each other: one base gig is spread into the variants,
 * which change only what their widget needs. Times are set relative to the moment the module
 * loads, so the gig is under way when the page is opened soon after.
 */
import { colors } from "#/domain/constants/colors";
import type { Shift, W2RateRow } from "#/domain/records/shift";
import { addDays } from "#/domain/time/days";
import { GigProgressWidget } from "#/features/gigs/clock/finish/GigProgressWidget";
import { NextGigWidget } from "#/features/gigs/clock/start/NextGigWidget";
import { GigScheduleAndRateView } from "#/shared/shifts/GigScheduleAndRateView";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";
import { ShiftBreaksBreakdown, ShiftDisclaimer, ShiftRate } from "#/shared/shifts/W2Shift";
import { strings } from "#/strings/tableB";
import { Sample, Samples } from "./Samples";

/**
 * Gives an ISO time some hours from now; fractions and negative numbers work. `at(4.5)` is four
 * and a half hours ahead, `at(-2)` two hours ago.
 */
const at = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/**
 * Clocked in exactly at its start, two hours ago, with 4.5 hours to go, so 6.5 hours long.
 */
const gig = {
  startsAt: at(-2),
  endsAt: at(4.5),
  clockedInAt: at(-2),
  roleName: "Line Cook",
  locationTimezone: "America/New_York",
};

/**
 * Moves both ends of the base gig by the same number of days, and uses that number as the id, so
 * each day needs a different `n`.
 */
const day = (n: number) => ({
  shiftId: n,
  startsAt: addDays(gig.startsAt, n).toISOString(),
  endsAt: addDays(gig.endsAt, n).toISOString(),
  rate: 2450,
});

/**
 * The set holds the three days after the base gig; the base day itself isn't among them.
 */
const set = { ...gig, multidaySet: [day(1), day(2), day(3)] };

/**
 * The cast is needed because only some fields of a `Shift` are filled in.
 */
const held = { ...gig, active: true, locationName: "Luna Kitchen" } as Shift;
/**
 * Starts in 0.1 hours, so six minutes from now, and has no clock-in. The late sample moves the
 * start to six minutes ago and passes `isLate` by hand.
 */
const next = { ...held, startsAt: at(0.1), clockedInAt: null };

/**
 * The gaps are part of the sample: the first row has no name and the last no hours, which
 * `Partial` allows. The rates are 1, 1.5 and 2 times 3000.
 */
const rates: Partial<W2RateRow>[] = [
  { rate: 3000, hours: 8 },
  { name: "OVERTIME_RATE", rate: 4500, hours: 2 },
  { name: "DOUBLETIME_RATE", rate: 6000 },
];

export function GigsPage() {
  return (
    <Samples>
      <Sample name="KelvoModalGigInfo">
        <KelvoModalGigInfo gig={gig} location={{ name: "Luna Kitchen" }} rate={2450} />
      </Sample>
      <Sample name="KelvoModalGigInfo: running">
        <KelvoModalGigInfo
          gig={gig}
          location={{ name: "A very long name of a restaurant that needs two lines" }}
          theme="tertiary"
          rate={2450}
          shouldShowScheduledTimeTitle
          shouldShowTimeElapsed
        />
      </Sample>
      <Sample name="NextGigWidget">
        <NextGigWidget gig={next} isLate={false} />
        <NextGigWidget gig={{ ...next, startsAt: at(-0.1) }} isLate />
      </Sample>
      <Sample name="GigProgressWidget">
        <GigProgressWidget gig={held} />
      </Sample>
      <Sample name="GigScheduleAndRateView">
        <GigScheduleAndRateView {...gig} rate={2450} accent="secondary" />
        <GigScheduleAndRateView {...gig} rate={2450} accent="primary" isSelected />
        <GigScheduleAndRateView {...gig} isSelected={false} />
      </Sample>
      <Sample name="MultidayShiftSchedule">
        <MultidayShiftSchedule gig={set} rightValue="wage" showHeader showFooter />
        <MultidayShiftSchedule
          gig={set}
          rightValue="hours"
          leftBarsColor={colors.mango}
          showSeparators
        />
      </Sample>
      <Sample name="ShiftRate, ShiftDisclaimer and ShiftBreaksBreakdown">
        <ShiftRate rates={rates} view="summary" />
        <ShiftRate rates={rates} view="detail" />
        <ShiftDisclaimer>{strings.shift_rate_disclaimer}</ShiftDisclaimer>
        <ShiftBreaksBreakdown breaks={[{}, { occurs: 2, paid: true }]} />
      </Sample>
    </Samples>
  );
}
