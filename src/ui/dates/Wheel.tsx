import { useEffect, useRef, useState } from "react";
import { PixelRatio, ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { endRoll, isRolling, startRoll } from "./useAfterRoll";

const ROW_HEIGHT = 36;
/** Rows in sight above and below the picked one. */
const NEIGHBOURS = 2;
const REST_MS = 120;
/** Several wheels have to fit beside each other. */
const MAX_GROWTH = 1.2;
/** How many rows a wheel without an end has at least. It always goes round once in both directions. */
const ENDLESS = 100;

type Props = {
  name: string;
  options: string[];
  index: number;
  onPick: (index: number) => void;
  /** After the last option comes the first again. */
  loops?: boolean;
};

/** One column of rolling options. The one in the middle is picked, by rolling or by a tap. */
export function Wheel({ name, options, index, onPick, loops = false }: Props) {
  const view = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offset = useRef(0);
  const isHeld = useRef(false);
  const [turns, setTurns] = useState(0);

  const rounds = loops ? Math.max(3, Math.ceil(ENDLESS / options.length)) : 1;
  const rows = Array.from({ length: rounds }).flatMap(() => options);
  // It comes to rest in the middle round, with options on both sides.
  const restingRow = Math.floor(rounds / 2) * options.length + index;
  // The size of the content can be told late, when another option is picked already.
  const latestRow = useRef(restingRow);
  latestRow.current = restingRow;
  function align() {
    // Its event comes later. If the wheel came to rest before that, the time of before would count as picked.
    offset.current = latestRow.current * ROW_HEIGHT;
    view.current?.scrollTo({ y: offset.current, animated: false });
  }
  // After each turn too: the owner may have picked another option than the one it came to rest on.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => {
    // A minute that passes meanwhile doesn't turn it back.
    if (!isRolling(view)) align();
  }, [index, turns]);
  useEffect(
    () => () => {
      clearTimeout(rest.current);
      endRoll(view);
    },
    [],
  );

  function pick(row: number) {
    const picked = row % options.length;
    clearTimeout(rest.current);
    if (picked !== index) onPick(picked);
    setTurns((count) => count + 1);
    endRoll(view);
  }
  const comeToRest = useRef(() => {});
  comeToRest.current = () => {
    // Lining up what stands in line would stop a roll that has just begun.
    if (Math.abs(offset.current - restingRow * ROW_HEIGHT) < 1) return;
    const nearest = Math.round(offset.current / ROW_HEIGHT);
    if (!isHeld.current) pick(Math.max(0, Math.min(rows.length - 1, nearest)));
  };
  function waitForRest() {
    clearTimeout(rest.current);
    // A browser tells the end of a roll also when the wheel is gone, and then it stands at its first row.
    if (!view.current) return;
    if (Math.round(offset.current / ROW_HEIGHT) !== restingRow) startRoll(view);
    rest.current = setTimeout(() => {
      comeToRest.current();
      endRoll(view);
    }, REST_MS);
  }

  function step(by: number) {
    const row = restingRow + by;
    if (row >= 0 && row < rows.length) pick(row);
  }

  // A phone enlarges the lines too, but each has to be as high as its row.
  const lineHeight = ROW_HEIGHT / Math.min(MAX_GROWTH, PixelRatio.getFontScale());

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
        // Android would read out each row, and scroll to it: past the wheel, the time had changed.
        importantForAccessibility="no-hide-descendants"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        // An interval is cut to whole pixels, which adds up from row to row.
        snapToOffsets={rows.map((_, row) => row * ROW_HEIGHT)}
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
          // In a window that waits for its screen it has no size, and an iPhone tells of its first row.
          if (nativeEvent.layoutMeasurement.height === 0) return;
          offset.current = nativeEvent.contentOffset.y;
          waitForRest();
        }}
        contentContainerStyle={{ paddingVertical: NEIGHBOURS * ROW_HEIGHT }}
      >
        {rows.map((option, row) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a wheel without an end repeats its options.
            key={row}
            // Keys would stop at each row, and turn the wheel on their way past it.
            accessible={false}
            numberOfLines={1}
            maxFontSizeMultiplier={MAX_GROWTH}
            onPress={() => pick(row)}
            style={[styles.option, { lineHeight }, row === restingRow && styles.picked]}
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
    height: ROW_HEIGHT,
    color: colors.steel,
    textAlign: "center",
  },
  picked: { color: colors.blackTitle },
});
