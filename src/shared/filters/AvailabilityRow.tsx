/*
 * Shows one weekday as a badge with a summary of its hours, and keeps no state. A press on the day
 * goes to `onPress`, and a press on the cross to `onRemove`. The colours, the summary and the
 * cross all follow from `dayAvailability`, so a press changes nothing here until the caller passes
 * a new one.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getAvailabilityString } from "#/domain/offers/availability";
import type { DayAvailability, DayKey } from "#/domain/records/filters";
import { strings } from "#/strings/tableA";
import { ClosePicture } from "#/ui/artwork/ClosePicture";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = {
  day: DayKey;
  dayAvailability: DayAvailability;
  onPress: () => void;
  /**
   * Can be called only while the day counts as free, since the cross is absent otherwise.
   */
  onRemove: () => void;
};

/**
 * Only the first letter changes, so "mon" becomes "Mon". An empty text stays empty.
 */
const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** When the worker is free on one day of the week. */
export function AvailabilityRow({ day, dayAvailability, onPress, onRemove }: Props) {
  // A flag that isn't set counts as free.
  const isFree = !dayAvailability.notAvailableSelected;
  const name = capitalized(strings[day]);
  const text = getAvailabilityString(dayAvailability);
  // Both buttons start their label with the day, as a list of several rows would otherwise read
  // out the same words again and again.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${name} ${text}`}
        onPress={onPress}
        style={styles.day}
      >
        <View style={[styles.badge, isFree && styles.free]}>
          <BodyText1 bold style={{ color: isFree ? colors.white : colors.grey }}>
            {name}
          </BodyText1>
        </View>
        <BodyText1 dark style={styles.text}>
          {text}
        </BodyText1>
      </Pressable>
      {isFree ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${name} ${strings.im_not_available}`}
          hitSlop={12}
          onPress={onRemove}
          style={styles.remove}
        >
          <ClosePicture />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * The badge has its border in both states, so that only colours change and nothing moves. Its
 * least width lets the summaries of short names begin at the same place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  day: { flex: 1, flexDirection: "row", alignItems: "center", gap: 14, paddingVertical: 10 },
  badge: {
    minWidth: 54,
    alignItems: "center",
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.ash,
    backgroundColor: colors.white,
  },
  free: { borderColor: colors.basil, backgroundColor: colors.basil },
  text: { flex: 1 },
  remove: { padding: 8 },
});
