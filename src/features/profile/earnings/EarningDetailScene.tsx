/*
 * Shows the totals of one week and below them a row for each of its records. The records arrive
 * with the navigation from the list of weeks, so nothing is loaded here and a later reload of that
 * list does not change what is on screen. `sumUp` gives the figures for both the totals and the
 * analytics event. A row that belongs to a gig leads on to its page, and one without a gig shows
 * the memo of its payment instead.
 */
import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { formatDollars } from "#/domain/money/dollars";
import { amountOf, hoursOf, sumUp } from "#/domain/money/earningWeeks";
import type { EarningRecord } from "#/domain/records/account";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { BodyText2, Caption, Header2 } from "#/ui/typography/Typography";
import { Totals } from "../experience/Totals";
import { Pending } from "./EarningsView";
import { gigsCompleted, hoursWorked, writeDay } from "./texts";

/** What the worker has earned in one week. */
export function EarningDetailScene() {
  const { params, goBack } = useScreen("EarningDetail");
  const { records } = params;
  // The first record stands for the whole week. With no records this is undefined, and `writeDay`
  // turns it into an empty title.
  const week = records[0]?.balanceSummaryCreated;
  const { gigs, hours, earnings, isPending } = sumUp(records);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit.
  useEffect(() => {
    KelvoAnalytics.screen("earningDetailScene", {
      numOfEarningRecords: records.length,
      totalGigs: gigs,
      totalHours: hours,
      earnings: formatDollars(earnings),
    });
  }, []);

  // The total is rounded to whole hours before it is written with one decimal, so 38.6 shows as
  // "39.0". The rows keep their tenths and need not add up to it exactly. Each row's key joins
  // both ids, so records that share one of them still differ.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={writeDay(week, "MMM D, YYYY")} showBack onPressLeft={goBack} />
      <ScrollView>
        <Totals figures={[gigsCompleted(gigs), hoursWorked(hours, Math.round(hours).toFixed(1))]} />
        {isPending ? (
          <View style={styles.pending}>
            <Pending week={week} />
          </View>
        ) : null}
        <Caption color={colors.steel} style={styles.title}>
          {strings.gigs_worked}
        </Caption>
        {records.map((record) => (
          <ProcessedGigCell key={`${record.id} ${record.shiftId}`} record={record} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `shiftId` decides what kind of row this is. Without it there is no role, place or rate to show,
 * and the row can't be pressed.
 */
function ProcessedGigCell({ record }: { record: EarningRecord }) {
  const { shiftId, shiftDate, adjustedStartTime, balanceSummaryCreated } = record;
  const { role, locationName, shiftOfferRate } = record;
  const hours = hoursOf(record);
  // The words go by the exact hours and the figure by the rounded ones: 1.04 hours show as "1.0"
  // with the plural, because 1.04 is not 1.
  const [figure, verb] = hoursWorked(hours, hours.toFixed(1));

  function open() {
    // The row is disabled in the same case. The check here also tells the compiler that `shiftId`
    // is set for the calls below.
    if (!shiftId) return;
    // Handed on as finished text, so the gig's page gets the amount as it is written and not as a
    // number.
    const earnings = formatDollars(amountOf(record));
    navigate("GigDetail", { gigId: shiftId, isCompleted: true, earnings });
    KelvoAnalytics.track("openGigDetail", {
      action: "onPress",
      scene: "earningDetailScene",
      shiftId: String(shiftId),
    });
  }

  // The heading takes the gig's own day, first `shiftDate` and then `adjustedStartTime`. The `||`
  // falls back to the day of the balance summary both when there is no gig and when a gig has
  // neither date.
  return (
    <Pressable accessibilityRole="button" disabled={!shiftId} onPress={open} style={styles.record}>
      <View style={styles.texts}>
        <Header2>
          {writeDay((shiftId && (shiftDate ?? adjustedStartTime)) || balanceSummaryCreated)}
        </Header2>
        {shiftId ? (
          <>
            <BodyText2>
              <BodyText2 bold>{role}</BodyText2>
              {` ${strings.at} `}
              <BodyText2 bold>{locationName}</BodyText2>
            </BodyText2>
            <BodyText2>
              <BodyText2 bold>{figure}</BodyText2>
              {` ${verb} `}
              <BodyText2 bold>{`x ${formatDollars(shiftOfferRate ?? 0)}/hr`}</BodyText2>
              {` (${strings.net_fees})`}
            </BodyText2>
          </>
        ) : (
          <BodyText2>{record.paymentRecord?.memo}</BodyText2>
        )}
      </View>
      <MoneyLabel rate={amountOf(record)} />
    </Pressable>
  );
}

/**
 * `texts` takes the width that the amount leaves over, so long names wrap instead of pushing the
 * amount out.
 */
const styles = StyleSheet.create({
  pending: { paddingHorizontal: 20, paddingBottom: 16 },
  title: { padding: 14, paddingHorizontal: 20, backgroundColor: colors.porcelain },
  record: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  texts: { flex: 1, gap: 4 },
});
