/*
 * Shows a number between a minus and a plus button and reports the number wanted through
 * `onChange`. It keeps no state, so the display changes only once the parent passes a new
 * `number`. One helper draws both buttons and gets the direction as -1 or 1.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { MAX_SHIFT_COUNT, MIN_SHIFT_COUNT } from "#/domain/constants/booking";
import { colors } from "#/domain/constants/colors";
import { AddIcon, SubtractIcon } from "#/ui/icons/actions";

type Props = {
  number: number;
  disabled?: boolean;
  onChange: (number: number) => void;
};

/** How many Pros are needed on each date. */
export function CounterComponent({ number, disabled = false, onChange }: Props) {
  const step = (by: 1 | -1) => {
    // Each button looks only at its own bound: at `MIN_SHIFT_COUNT` minus is off, while plus can
    // still lead away from it.
    const isAtEnd = number === (by > 0 ? MAX_SHIFT_COUNT : MIN_SHIFT_COUNT);
    const isDisabled = disabled || isAtEnd;
    const Icon = by > 0 ? AddIcon : SubtractIcon;
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={by > 0 ? "One Pro more" : "One Pro less"}
        disabled={isDisabled}
        hitSlop={10}
        onPress={() => onChange(number + by)}
      >
        <Icon disabled={isDisabled} />
      </Pressable>
    );
  };
  return (
    <View style={styles.row}>
      {step(-1)}
      <Text accessibilityLabel={`${number} Pros`} style={styles.number}>
        {number}
      </Text>
      {step(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  number: {
    minWidth: 30,
    fontFamily: "ProximaNova-Regular",
    fontSize: 24,
    color: colors.blackTitle,
    textAlign: "center",
  },
});
