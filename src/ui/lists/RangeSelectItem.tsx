import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Slider } from "#/platform/inputs/Slider";
import { useOwnValue } from "../hooks/useOwnValue";

type Props = {
  /** For screen readers. */
  name: string;
  min?: number;
  max?: number;
  /** Without it every value between can be chosen. */
  step?: number;
  initValue?: number;
  type?: "dollar" | "mile";
  /** At the left end, in place of `min`. */
  lowestString?: string;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  onValueChange: (value: number) => void;
};

/** A slider with its value above the thumb. */
export function RangeSelectItem({
  name,
  min = 0,
  max = 50,
  step,
  initValue = min,
  type = "dollar",
  lowestString,
  minimumTrackTintColor = colors.basil,
  maximumTrackTintColor = "#B6B6B6",
  onValueChange,
}: Props) {
  const [value, setValue] = useOwnValue(initValue);

  function getText() {
    if (type === "dollar") return value > 0 ? `$${value}` : "";
    return value >= max ? `${max}+ mi` : `${value} mi`;
  }

  return (
    <View style={styles.row}>
      <Text style={styles.lowest}>{lowestString || min}</Text>
      <View style={styles.slider}>
        <View style={styles.scale}>
          <View style={[styles.bubble, { left: `${(100 * (value - min)) / (max - min)}%` }]}>
            {/* Above the ends of the slider there is room for no more. */}
            <Text maxFontSizeMultiplier={1.6} style={styles.value}>
              {getText()}
            </Text>
          </View>
        </View>
        <Slider
          accessibilityLabel={name}
          value={value}
          minimumValue={min}
          maximumValue={max}
          step={step}
          thumbTintColor={colors.basil}
          minimumTrackTintColor={minimumTrackTintColor}
          maximumTrackTintColor={maximumTrackTintColor}
          onValueChange={(next) => {
            setValue(next);
            onValueChange(next);
          }}
          style={styles.track}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingTop: 10 },
  lowest: {
    marginTop: 20,
    marginRight: 5,
    fontFamily: "ProximaNova-Regular",
    fontSize: 18,
    color: colors.blackTitle,
  },
  slider: { flex: 1 },
  // Where the middle of the thumb can stand.
  scale: { minHeight: 20, marginHorizontal: 20 },
  bubble: { width: 100, marginLeft: -50 },
  // Thumbs are about 30 wide.
  track: { marginHorizontal: 5 },
  value: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 14,
    color: "rgb(99, 102, 125)",
    textAlign: "center",
  },
});
