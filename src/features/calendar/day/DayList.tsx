import type { FlashListRef } from "@shopify/flash-list";
import { useCallback, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Shift } from "#/domain/records/shift";
import { formatCalendarDay } from "#/domain/time/calendar";
import { navigate } from "#/navigation/navigation";
import { isSuccess } from "#/state/api/call";
import type { AnyShift } from "#/state/business/shifts/days";
import { useBusinessState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { usePages } from "#/ui/hooks/usePages";
import { LongList } from "#/ui/lists/LongList";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { useMissingLocations } from "../shift/useMissingLocations";
import { ShiftCell } from "./card/ShiftCell";
import { useShiftsOn } from "./shiftsOn";
import type { useCalendar } from "./useCalendar";

type Props = {
  calendar: ReturnType<typeof useCalendar>;
  onReview: (gig: Shift) => void;
  scrollEnabled: boolean;
  paddingBottom: number;
};

/**
 * The shifts of the selected day. On Androids a pull at the top of a nested list would go to the month first,
 * and bring it in instead of refreshing.
 */
export function DayList(props: Props) {
  const { calendar, scrollEnabled } = props;
  const { day, today, isFirst, error, refresh } = calendar;
  const rows = useShiftsOn(day);
  useMissingLocations(rows);

  // Another day begins at its top, and so does the one to which an order has led.
  if (rows.length > 0) return <Rows key={calendar.visit} rows={rows} {...props} />;
  // The month leaves little room, so all of this stands right below it.
  if (isFirst) return <View style={styles.note}>{activityIndicator("large")}</View>;
  if (error) {
    return (
      <View style={styles.note}>
        <TryAgain error={error} reload={refresh} />
      </View>
    );
  }
  const name = formatCalendarDay(day, "MMMM\u00a0D");
  return (
    <ScrollView
      scrollEnabled={scrollEnabled}
      nestedScrollEnabled={false}
      refreshControl={refreshControl(refresh)}
      contentContainerStyle={styles.empty}
    >
      <Header2 role="heading">
        {day < today ? strings.no_shifts_booked_past(name) : strings.no_shifts_booked_future(name)}
      </Header2>
      <BodyText2>Tap below to get started on a new booking</BodyText2>
    </ScrollView>
  );
}

function Rows({
  rows,
  calendar: { day, error: missing, refresh, pages },
  onReview,
  scrollEnabled,
  paddingBottom,
}: Props & { rows: AnyShift[] }) {
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  /** Why the next page is missing. */
  const [error, setError] = useState<string>();
  const { loadMore, isLoadingMore } = usePages({
    ...pages,
    async find() {
      const result = await pages.find();
      setError(isSuccess(result) ? undefined : result.error);
      return result;
    },
  });

  // Below the open month the list begins at its top.
  const list = useRef<FlashListRef<AnyShift>>(null);
  useEffect(() => {
    if (!scrollEnabled) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [scrollEnabled]);

  const openShift = useCallback(
    ({ id, shiftRecurrenceId }: AnyShift) =>
      navigate("ShiftDetail", {
        organizationId,
        gigId: id,
        shiftRecurrenceId: shiftRecurrenceId ?? undefined,
        selectedDate: day,
      }),
    [organizationId, day],
  );

  function renderFoot() {
    if (isLoadingMore) return <View style={{ height: 50 }}>{activityIndicator("small")}</View>;
    if (error) return <TryAgain error={error} reload={loadMore} />;
    // Others of this day may not have come at all, such as the standing ones.
    return missing ? <TryAgain error={missing} reload={refresh} /> : null;
  }

  return (
    <LongList
      ref={list}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ShiftCell gig={item} onPress={openShift} onReview={onReview} />}
      scrollEnabled={scrollEnabled}
      nestedScrollEnabled={false}
      refreshControl={refreshControl(refresh)}
      onEndReached={loadMore}
      onEndReachedThreshold={0.25}
      contentContainerStyle={{ paddingBottom }}
      ListFooterComponent={renderFoot()}
    />
  );
}

const styles = StyleSheet.create({
  // The book button floats over the right edge.
  empty: { flexGrow: 1, gap: 4, paddingVertical: 12, paddingLeft: 20, paddingRight: 90 },
  // Its content fills a row, not a column: phones let that grow with a long error.
  note: { flexDirection: "row", minHeight: 150, paddingHorizontal: 75 },
});
