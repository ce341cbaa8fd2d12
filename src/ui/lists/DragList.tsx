/*
 * Draws a scrolling list whose rows change places by a pull on their handle or by a screen
 * reader's actions. A grant of the touch starts the drag, each move updates the offset and asks
 * `landingPlace` for the target, and the release hands a reordered copy to the parent. The order
 * itself belongs to the parent: the rows stay as they were until new `data` comes in.
 */
import { type ReactNode, useRef, useState } from "react";
import { Animated, ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { SortMenuIcon } from "../icons/actions";

type Props<Item> = {
  data: readonly Item[];
  keyOf: (item: Item) => number | string;
  /** For screen readers. */
  nameOf: (item: Item) => string;
  /** Puts the handle into the row. */
  renderRow: (item: Item, handle: ReactNode) => ReactNode;
  onReorder: (data: Item[]) => void;
};

/** A list whose rows can be pulled to another place by their handles. */
export function DragList<Item>({ data, keyOf, nameOf, renderRow, onReorder }: Props<Item>) {
  // Measured by `onLayout` and kept by place in the list, not by key.
  const heights = useRef<number[]>([]);
  const start = useRef(0);
  // The held row follows this value directly, so a pull draws the list anew only when the target
  // changes.
  const [offset] = useState(() => new Animated.Value(0));
  const [drag, setDrag] = useState<{ from: number; to: number } | null>(null);

  function move(from: number, to: number) {
    // Also stops a screen reader's step beyond either end, such as from 0 to -1.
    if (to === from || to < 0 || to >= data.length) return;
    const next = [...data];
    // The inner splice runs first, so `to` counts in the list without the row: [a, b, c] from 0 to
    // 2 becomes [b, c], then [b, c, a].
    next.splice(to, 0, ...next.splice(from, 1));
    onReorder(next);
  }

  // A touch that the system takes away comes with false and leaves the order alone.
  function drop(isMeant: boolean) {
    if (drag && isMeant) move(drag.from, drag.to);
    setDrag(null);
    offset.setValue(0);
  }

  /** Makes room where the row would land. */
  function shiftOf(index: number) {
    if (!drag || index === drag.from) return 0;
    const height = heights.current[drag.from] ?? 0;
    // Pulled from 0 to 2, a row 80 tall sends rows 1 and 2 up by 80.
    if (index > drag.from && index <= drag.to) return -height;
    return index < drag.from && index >= drag.to ? height : 0;
  }

  const handleOf = (item: Item, index: number) => (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={nameOf(item)}
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) =>
        move(index, nativeEvent.actionName === "increment" ? index - 1 : index + 1)
      }
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        start.current = nativeEvent.pageY;
        setDrag({ from: index, to: index });
        // Keeps an Android from scrolling the list before that is drawn.
        return true;
      }}
      onResponderMove={({ nativeEvent }) => {
        const pulled = nativeEvent.pageY - start.current;
        offset.setValue(pulled);
        // Heights of rows that the list no longer has would offer places beyond its end.
        const to = landingPlace(heights.current.slice(0, data.length), index, pulled);
        if (to !== drag?.to) setDrag({ from: index, to });
      }}
      onResponderRelease={() => drop(true)}
      onResponderTerminate={() => drop(false)}
      style={styles.handle}
    >
      <SortMenuIcon />
    </View>
  );

  return (
    <ScrollView scrollEnabled={drag === null}>
      {data.map((item, index) => {
        const isHeld = index === drag?.from;
        return (
          <Animated.View
            key={keyOf(item)}
            onLayout={({ nativeEvent }) => {
              heights.current[index] = nativeEvent.layout.height;
            }}
            style={[
              styles.row,
              isHeld && styles.held,
              { transform: [{ translateY: isHeld ? offset : shiftOf(index) }] },
            ]}
          >
            {renderRow(item, handleOf(item, index))}
          </Animated.View>
        );
      })}
    </ScrollView>
  );
}

/** A row takes the place of a neighbour once it covers half of it. */
export function landingPlace(heights: readonly number[], from: number, pulled: number) {
  // With heights 80, 20, 40, 40, a pull of -61 from place 2 passes the 20 and leaves 41. That is
  // at least half of 80, so the row lands at 0.
  const step = Math.sign(pulled);
  let place = from;
  let left = Math.abs(pulled);
  while (true) {
    const next = heights[place + step];
    // Without a pull the step is 0, and a row without height would keep the loop running for ever.
    // An undefined height means the end of the list, or a row not yet measured.
    if (!step || next === undefined || left < next / 2) return place;
    left -= next;
    place += step;
  }
}

const styles = StyleSheet.create({
  row: { backgroundColor: colors.white },
  held: { zIndex: 1, backgroundColor: colors.porcelain },
  handle: { justifyContent: "center", minWidth: 44, minHeight: 44, touchAction: "none" } as object,
});
