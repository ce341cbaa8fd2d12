/*
 * Works out the amount for a gig and shows it with the hours and rates behind it. Recorded
 * earnings come first; otherwise the total is calculated from the rate and the gig. Employees get
 * their rows of rates and a list of breaks, which leads to an explanation in a modal. Other
 * workers get a single line of hours times rate.
 */
import { useState } from "react";
import { PixelRatio, StyleSheet, View } from "react-native";
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import { formatDollars, stripNonNumeric } from "#/domain/money/dollars";
import type { Shift } from "#/domain/records/shift";
import { getDuration, getShiftDuration } from "#/domain/shifts/duration";
import { getTotalRawNumber } from "#/domain/shifts/pay";
import { getEarningsTitle } from "#/domain/shifts/texts";
import {
  getBreakTextFromBreak,
  getOvertimeStringSuffix,
  hoursOfRow,
} from "#/domain/shifts/workRules";
import { strings } from "#/strings/tableA";
import { AboutPicture } from "#/ui/artwork/fieldPictures";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { DetailSection } from "#/ui/lists/DetailSection";
import { BulletedInstructionTextBox } from "#/ui/tooltips/BulletedInstructionTextBox";
import { BodyText2, Caption, Header3 } from "#/ui/typography/Typography";
import { W2InformationModal } from "../explainers/W2InformationModal";
import { TarvexTooltip } from "./TarvexTooltip";

type Props = {
  gig: Shift;
  /** The worker holds the gig. */
  isOurs: boolean;
  /** In cents per hour. */
  rate: number;
  /** What was paid, as the history of earnings shows it. */
  earnings?: string;
  isCompleted: boolean;
};

/** What the gig pays, and how that comes about. */
export function Earnings({ gig, isOurs, rate, earnings, isCompleted }: Props) {
  const [isExplaining, setIsExplaining] = useState(false);
  const isEmployee = gig.employmentType === EMPLOYMENT_TYPE.W2;
  // The same texts fill the bullet box and the modal. Without breaks the list is empty, and
  // neither of them is drawn.
  const breaks = gig.breaks?.map(getBreakTextFromBreak) ?? [];
  // Once there is a clock-out the hours come from getShiftDuration, before that from getDuration.
  const hours = gig.clockedOutAt ? getShiftDuration(gig) : getDuration(gig);
  // A completed gig without a clock-in is flagged, and the calculation of the total receives that
  // flag.
  const isInvalid = isCompleted && !gig.clockedInAt;
  // An empty earnings string counts as none and leads to the calculation. That can also return
  // something other than a number, which is why the drawing below checks the type and prints such
  // a value as a heading. A gig held by someone else goes in with its accepted offer removed.
  const amount = earnings
    ? Number(stripNonNumeric(earnings))
    : getTotalRawNumber(rate, isOurs ? gig : heldByNobody(gig), isInvalid);
  return (
    <DetailSection>
      <View style={styles.row}>
        <Caption style={styles.title}>
          {getEarningsTitle({ hasEarnings: Boolean(earnings), isCompleted, isGross: true })}
        </Caption>
        <View style={styles.amounts}>
          {typeof amount === "number" ? (
            <MoneyLabel rate={amount} />
          ) : (
            <Header3 bold>{amount}</Header3>
          )}
          {isEmployee ? <W2Rates gig={gig} /> : <Rate hours={hours} rate={rate} />}
          {gig.tarvex ? <TarvexTooltip /> : null}
        </View>
      </View>
      {isEmployee && breaks.length > 0 ? (
        <View style={{ marginTop: 14 }}>
          <BulletedInstructionTextBox
            title={strings.this_w2_gig_includes}
            Icon={AboutPicture}
            bulletTexts={[...breaks, strings.any_unpaid_breaks]}
            bottomText={strings.breaks_are_not_tracked_with_your_app}
            onPressQuestionMark={() => {
              // The press both opens the modal and reports it; closing it is not reported.
              setIsExplaining(true);
              gigAnalytics.onProW2InformationModalPress();
            }}
          />
          <W2InformationModal
            visible={isExplaining}
            bulletTexts={breaks}
            onRequestClose={() => setIsExplaining(false)}
          />
        </View>
      ) : null}
    </DetailSection>
  );
}

/** What another Pro gets for it is not for this one to see. */
const heldByNobody = (gig: Shift): Shift => ({ ...gig, acceptedShiftOfferId: null });

/**
 * Rounds to two decimals and converts back to drop trailing zeros: 7.5 turns into "7.50" and then
 * 7.5, while 8.333 becomes 8.33.
 */
const Rate = ({ hours, rate }: { hours: number; rate: number }) => (
  <BodyText2>{`${Number(hours.toFixed(2))} HRS x ${formatDollars(rate)}/HR`}</BodyText2>
);

/** The plain hours first, then those that are paid better. */
function W2Rates({ gig: { rates } }: { gig: Shift }) {
  // Missing and empty rates are treated alike: no line of hours at all.
  if (!rates?.length) return null;
  // The plain row is the first with a multiplier of exactly 1. If there is none, the first line
  // shows 0 hours at a rate of 0, and the better paid rows still follow.
  const plain = rates.find(({ appliedMultiplier }) => appliedMultiplier === 1);
  return (
    <>
      <Rate hours={plain ? hoursOfRow(plain) : 0} rate={plain?.rate ?? 0} />
      {rates
        .filter(({ appliedMultiplier }) => appliedMultiplier !== 1)
        .map((row) => (
          <BodyText2
            key={row.name}
          >{`${hoursOfRow(row)} ${getOvertimeStringSuffix(row)}`}</BodyText2>
        ))}
    </>
  );
}

/**
 * The title's width grows with the font size set on the device: at a scale of 1.5 it is 180. The
 * scale is read when the module loads. If title and amounts do not fit side by side, the row
 * wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  title: { width: 120 * PixelRatio.getFontScale() },
  amounts: { flexGrow: 1, alignItems: "flex-end" },
});
