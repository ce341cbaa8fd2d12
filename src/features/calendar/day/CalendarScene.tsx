/*
 * Puts a month grid above the list of the selected day's shifts, with banners over the foot and
 * the reviews and instructions as layers on top. One object from useCalendar feeds the bar, the
 * grid and the list, so a day picked in the grid reaches the list through it. The outer scroll
 * view and the inner list take turns: the outer one scrolls while isMonthOpen is true, and the
 * list does once the month has been pushed out of sight. Measured heights tell when that point is
 * reached.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { navigate } from "#/navigation/navigation";
import { MonthGrid } from "#/ui/dates/MonthGrid";
import { refreshControl } from "#/ui/display/refreshControl";
import { ShiftReview } from "../reviews/ShiftReview";
import { ShiftReviewsScene } from "../reviews/ShiftReviewsScene";
import { Banners } from "./banners/Banners";
import { BOOK_BUTTON } from "./banners/BookButton";
import { DayBar } from "./DayBar";
import { DayList } from "./DayList";
import { InstructionsOverlay } from "./overlay/InstructionsOverlay";
import { useWelcome } from "./overlay/useWelcome";
import { useCalendar } from "./useCalendar";

/** The shifts of a business, day by day. */
export function CalendarScene() {
  const calendar = useCalendar();
  const { today, day, month } = calendar;
  // Only a day after today is handed to the form; for today or a past day it opens without a date.
  const book = () => navigate("ShiftRequest", day > today ? { selectedDate: day } : {});
  const welcome = useWelcome();

  // The list scrolls only while the month is folded away above it.
  const scroll = useRef<ScrollView>(null);
  const lastOffset = useRef(0);
  const [isMonthOpen, setIsMonthOpen] = useState(true);
  // Stays 0 until the first layout, and follow never folds the month while it is 0.
  const [monthHeight, setMonthHeight] = useState(0);
  // The list's box gets exactly the visible height, so the furthest scroll offset equals the
  // month's height: with a month of 360 and a list of 600 the content is 960, and 960 - 600 leaves
  // 360.
  const [listHeight, setListHeight] = useState(0);
  // Pads the end of the list so that its last row can be scrolled clear of the banners, and lifts
  // the overlay by what they take beyond the book button: 200 gives 200 - 134 = 66, and 50 gives
  // 0.
  const [bannersHeight, setBannersHeight] = useState(0);

  const [areReviewsOpen, setAreReviewsOpen] = useState(false);
  // Set from the list and from the reviews scene alike. The shift's id is the key of the review,
  // so another shift starts with fresh state.
  const [reviewing, setReviewing] = useState<Shift | null>(null);

  /** Locks the month away once it is out of sight, but not on its way back. */
  function follow(offset: number) {
    // One point of slack takes in offsets that stop at a fraction: for a month 350.4 high, 349.6
    // is enough.
    const isOut = monthHeight > 0 && offset >= monthHeight - 1;
    if (isOut && offset > lastOffset.current) setIsMonthOpen(false);
    lastOffset.current = offset;
  }

  // The tab bar goes while another screen lies above, which would pull the month in again.
  function keepAway() {
    if (!isMonthOpen) scroll.current?.scrollTo({ y: monthHeight, animated: false });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: each height moves it.
  useEffect(keepAway, [isMonthOpen, monthHeight, listHeight]);

  function openMonth() {
    // No offset exceeds infinity, so the first scroll event after this can't fold the month again,
    // though the view still stands at monthHeight. follow then stores the real offset, and the
    // falling ones on the way to 0 don't pass its test either.
    lastOffset.current = Number.POSITIVE_INFINITY;
    setIsMonthOpen(true);
    // It can scroll once it is drawn again.
    requestAnimationFrame(() => scroll.current?.scrollTo({ y: 0 }));
  }

  return (
    <View style={styles.page}>
      <DayBar
        day={isMonthOpen ? null : day}
        onPressDay={openMonth}
        onPressReviews={() => setAreReviewsOpen(true)}
      />
      <View
        style={{ flex: 1 }}
        onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
      >
        <ScrollView
          ref={scroll}
          scrollEnabled={isMonthOpen}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
          // Only now can Androids scroll as far as the new heights allow.
          onContentSizeChange={keepAway}
          refreshControl={refreshControl(calendar.refresh)}
        >
          <View
            aria-hidden={!isMonthOpen}
            style={styles.month}
            onLayout={({ nativeEvent }) => setMonthHeight(nativeEvent.layout.height)}
          >
            <MonthGrid
              month={month}
              onChangeMonth={calendar.selectMonth}
              today={today}
              selectedDay={day}
              onPressDay={calendar.selectDay}
              markedDays={calendar.markedDays}
            />
          </View>
          <View style={{ height: listHeight }}>
            <DayList
              calendar={calendar}
              onReview={setReviewing}
              scrollEnabled={!isMonthOpen}
              paddingBottom={bannersHeight}
            />
          </View>
        </ScrollView>
        <Banners today={today} onBook={book} onHeight={setBannersHeight} />
      </View>
      <ShiftReviewsScene
        visible={areReviewsOpen}
        load={calendar.reviews}
        onRequestClose={() => setAreReviewsOpen(false)}
        onReview={setReviewing}
      />
      {reviewing ? (
        <ShiftReview key={reviewing.id} shift={reviewing} onClose={() => setReviewing(null)} />
      ) : null}
      <InstructionsOverlay
        visible={welcome.isOpen}
        lift={Math.max(0, bannersHeight - BOOK_BUTTON.height)}
        onRequestClose={welcome.close}
        onBook={() => {
          welcome.close();
          book();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  month: { paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: colors.separator },
});
