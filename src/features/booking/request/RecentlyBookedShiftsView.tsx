/*
 * Lays out earlier shifts as a row of cards that scrolls sideways, each with its role, hours and
 * time zone. A press marks the card here and hands the whole shift to the parent, which decides
 * what to do with it. The mark is kept by shift id, so it stays on the right card when the list is
 * reordered.
 */
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { formatClock } from "#/domain/booking/hours";
import type { RecentShift } from "#/domain/booking/recentShifts";
import { colors } from "#/domain/constants/colors";
import { timezoneName } from "#/domain/time/format";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { FieldTitle } from "../fields/FieldTitle";

type Props = { shifts: readonly RecentShift[]; onSelect: (shift: RecentShift) => void };

/** What this location has booked before, to book it again. */
export function RecentlyBookedShiftsView({ shifts, onSelect }: Props) {
  // Undefined until the first press, so no card starts out marked. It records what was pressed
  // last, not what the form holds afterwards.
  const [selectedId, setSelectedId] = useState<number>();
  return (
    <View>
      <FieldTitle title="RECENTLY BOOKED SHIFTS" />
      <ScrollView
        horizontal
        scrollsToTop={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.cards}
        contentContainerStyle={{ gap: 10, paddingHorizontal: 20 }}
      >
        {shifts.map((shift) => {
          const { shiftId, role, hours, zone } = shift;
          // False for the other cards, which React Native skips in a style list, so they keep the
          // text's own colour.
          const color = shiftId === selectedId && { color: colors.basil };
          // Gives times such as "5:00 PM", so a card reads "5:00 PM - 11:00 PM" and then the zone.
          // When the zone has no name, the trim takes off the space left at the end.
          const clock = (time: string) => formatClock(time, "h:mm A");
          return (
            <Pressable
              key={shiftId}
              accessibilityRole="button"
              aria-selected={shiftId === selectedId}
              onPress={() => {
                setSelectedId(shiftId);
                // Runs on each press, so pressing the marked card again hands over its shift once
                // more.
                onSelect(shift);
              }}
              style={[styles.card, shiftId === selectedId && styles.selected]}
            >
              <BodyText1 bold style={color}>
                {role.name}
              </BodyText1>
              <BodyText2 dark numberOfLines={oneLine()} style={color}>
                {`${clock(hours.start)} - ${clock(hours.end)} ${timezoneName(zone)}`.trim()}
              </BodyText2>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The margin of -20 and the content's padding of 20 cancel out: at rest the first card lines up
 * with the title, and while scrolling the cards reach the edge.
 */
const styles = StyleSheet.create({
  // The cards run off the edges of the form.
  cards: { flexGrow: 0, marginTop: 8, marginHorizontal: -20 },
  card: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: colors.smoke },
  selected: { borderColor: colors.basil, backgroundColor: colors.qvBgGreen },
});
