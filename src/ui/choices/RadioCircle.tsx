/*
 * Draws a ring and, while `isOn` holds, a dot in its middle, with no state of its own.
 */
import { View } from "react-native";
import { colors } from "#/domain/constants/colors";

type Props = {
  size?: number;
  border?: number;
  innerColor?: string;
  outerColor?: string;
  isOn: boolean;
};

/** The round mark of a choice, filled while it is the chosen one. */
export function RadioCircle({
  size = 30,
  border = 1,
  innerColor = colors.basil,
  outerColor = colors.silver,
  isOn,
}: Props) {
  // The default size of 30 gives a dot of 18. Half of each width as the radius, 15 and 9, makes
  // both of them circles.
  const dot = size * 0.6;
  return (
    <View
      style={{
        width: size,
        height: size,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: size / 2,
        borderWidth: border,
        borderColor: outerColor,
      }}
    >
      {isOn ? (
        <View
          style={{ width: dot, height: dot, borderRadius: dot / 2, backgroundColor: innerColor }}
        />
      ) : null}
    </View>
  );
}
