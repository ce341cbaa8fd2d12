/*
 * Lists the worker's earnings with one row for each group of records that `useEarnings` has made.
 * The first load shows an indicator, and after it come the empty state, or the weeks with a retry
 * above them if loading failed. Pressing a row hands its records to the detail screen and marks
 * the earnings as seen. `Pending` is shared with that screen, so a payment on its way reads the
 * same in both.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { sumUp } from "#/domain/money/earningWeeks";
import type { EarningRecord } from "#/domain/records/account";
import { navigate } from "#/navigation/navigation";
import { strings } from "#/strings/tableA";
import { RedPulse } from "#/ui/artwork/RedPulse";
import { EmptyState } from "#/ui/display/EmptyState";
import { GigMetadata } from "#/ui/display/GigMetadata";
import { activityIndicator } from "#/ui/display/indicators";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { TryAgain } from "#/ui/display/TryAgain";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { arrivesBy, gigsCompleted, hoursWorked, writeDay } from "./texts";
import type { useEarnings } from "./useEarnings";

/**
 * Taken from the hook's return type, so a change to one of these members there shows up here as a
 * type error.
 */
type Props = Pick<ReturnType<typeof useEarnings>, "weeks" | "isNear" | "load" | "markAsSeen"> & {
  /** Whether its tab is the selected one. */
  isInSight: boolean;
};

/** What the worker has earned, week by week. */
export function EarningsView({ weeks, isNear, load, markAsSeen, isInSight }: Props) {
  // Half of the pay must not pass for all of it.
  if (load.isFirst) return activityIndicator("large");
  // A failed load without weeks must not claim that nothing was earned. It falls through to the
  // retry below.
  if (weeks.length === 0 && !load.error) {
    return (
      <EmptyState
        header={strings.you_have_no_earnings}
        subtext={strings.start_earning_money_on_your_own}
        style={styles.empty}
      />
    );
  }
  // The key needs the pending flag beside the date, since a paid and a pending group may carry the
  // same date.
  return (
    <>
      {load.error ? <TryAgain {...load} /> : null}
      {weeks.map((week, index) => (
        <EarningCell
          key={`${week[0]?.balanceSummaryCreated} ${week[0]?.isPendingPayment}`}
          records={week}
          isInSight={isInSight && isNear(index)}
          onPress={() => {
            // The records go along as they are now. `markAsSeen` covers the records of all weeks,
            // not just those of the pressed one, so the other rows lose their pulse too.
            navigate("EarningDetail", { records: week });
            markAsSeen();
            KelvoAnalytics.track("openEarningDetail", {
              scene: "earningsScene",
              action: "onPress",
            });
          }}
        />
      ))}
    </>
  );
}

/**
 * `isInSight` is true when the tab is selected and the row is near, and it is passed on to the
 * pulse.
 */
type CellProps = { records: EarningRecord[]; isInSight: boolean; onPress: () => void };

function EarningCell({ records, isInSight, onPress }: CellProps) {
  const { gigs, hours, earnings, isPending } = sumUp(records);
  const [gigFigure, gigVerb] = gigsCompleted(gigs);
  const rounded = Math.round(hours);
  // The rounded hours go in twice, as the figure and as what the verb follows. For 1.3 hours the
  // figure is 1 and the verb is singular, while the noun still goes by 1.3 and is plural.
  const [hourFigure, hourVerb] = hoursWorked(hours, String(rounded), rounded);
  const week = records[0]?.balanceSummaryCreated;
  // One unseen record is enough to mark the whole week.
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      {records.some(({ isUnseen }) => isUnseen) ? (
        <View style={styles.news}>
          <RedPulse isInSight={isInSight} />
        </View>
      ) : null}
      <View style={styles.texts}>
        <Header2>{writeDay(week)}</Header2>
        <BodyText2>
          <BodyText2 bold>{gigFigure}</BodyText2>
          {` ${gigVerb} `}
          <BodyText2 bold>{`• ${hourFigure}`}</BodyText2>
          {` ${hourVerb}`}
        </BodyText2>
        {isPending ? <Pending week={week} /> : null}
      </View>
      <MoneyLabel rate={earnings} />
    </Pressable>
  );
}

/**
 * Without a week `arrivesBy` gives an empty text, and just the fixed words about the pending
 * payment are left.
 */
export const Pending = ({ week }: { week?: string | null }) => (
  <View style={{ alignItems: "flex-start" }}>
    <GigMetadata
      isRegularTextFirst
      regularTextCopy={strings.pending_payment_metadata}
      semiboldTextCopy={arrivesBy(week)}
      textStyle={{ textAlign: "left" }}
    />
  </View>
);

/**
 * `news` is positioned absolutely, so the texts don't shift when the pulse goes away.
 */
const styles = StyleSheet.create({
  empty: { marginVertical: 80 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  news: { position: "absolute", top: 0, left: 0 },
  texts: { flex: 1, gap: 6 },
});
