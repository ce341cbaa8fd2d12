import { useState } from "react";
import type { ScrollViewProps } from "react-native";

/** Draws more rows of a long list when the end comes near. `scroll` is for the view in which they scroll. */
export function useGrowingList<Item>(items: readonly Item[], step: number) {
  const [count, setCount] = useState(step);
  const scroll: Pick<ScrollViewProps, "scrollEventThrottle" | "onScroll"> = {
    scrollEventThrottle: 100,
    onScroll({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) {
      const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (rest < layoutMeasurement.height && count < items.length) setCount(count + step);
    },
  };
  return { rows: items.slice(0, count), scroll };
}
