import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";

const ROW_HEIGHT = 36;
/** Rows in sight above and below the picked one. */
const NEIGHBOURS = 2;
const REST_MS = 120;

type Props = {
  name: string;
  options: string[];
  index: number;
  onPick: (index: number) => void;
};

/** One column of rolling options. The one in the middle is picked, by rolling or by a tap. */
export function Wheel({ name, options, index, onPick }: Props) {
  const view = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offset = useRef(0);
  const isHeld = useRef(false);
  const [turns, setTurns] = useState(0);

  const align = () => view.current?.scrollTo({ y: index * ROW_HEIGHT, animated: false });
  // After each turn too: the owner may have picked another option than the one it came to rest on.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(align, [index, turns]);
  useEffect(() => () => clearTimeout(rest.current), []);

  function pick(picked: number) {
    clearTimeout(rest.current);
    if (picked !== index) onPick(picked);
    setTurns((count) => count + 1);
  }
  const comeToRest = useRef(() => {});
  comeToRest.current = () => {
    // Lining up what stands in line would stop a roll that has just begun.
    if (offset.current === index * ROW_HEIGHT) return;
    const nearest = Math.round(offset.current / ROW_HEIGHT);
    if (!isHeld.current) pick(Math.max(0, Math.min(options.length - 1, nearest)));
  };
  function waitForRest() {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => comeToRest.current(), REST_MS);
  }

  function step(by: number) {
    if (options[index + by] !== undefined) pick(index + by);
  }

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={name}
      aria-valuetext={options[index]}
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) =>
        step(nativeEvent.actionName === "increment" ? 1 : -1)
      }
      style={styles.wheel}
    >
      <ScrollView
        ref={view}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onContentSizeChange={align}
        onScrollBeginDrag={() => {
          isHeld.current = true;
        }}
        onScrollEndDrag={() => {
          isHeld.current = false;
          waitForRest();
        }}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          waitForRest();
        }}
        contentContainerStyle={{ paddingVertical: NEIGHBOURS * ROW_HEIGHT }}
      >
        {options.map((option, row) => (
          <Text
            key={option}
            numberOfLines={1}
            onPress={() => pick(row)}
            style={[styles.option, row === index && styles.picked]}
          >
            {option}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flexGrow: 1, height: (2 * NEIGHBOURS + 1) * ROW_HEIGHT },
  option: {
    paddingHorizontal: 8,
    fontFamily: "ProximaNova-Regular",
    fontSize: 19,
    lineHeight: ROW_HEIGHT,
    color: colors.steel,
    textAlign: "center",
  },
  picked: { color: colors.blackTitle },
});
