import { useState } from "react";
import type { ScrollViewProps } from "react-native";

/** Draws more rows of a long list when the end comes near. `scroll` is for the view in which they scroll. */
export function useGrowingList<Item>(items: readonly Item[], step: number) {
  const [count, setCount] = useState(step);
  /** How many steps down the reader is. It is a guess, since rows differ and other things stand above them. */
  const [place, setPlace] = useState(0);
  const scroll: Pick<ScrollViewProps, "scrollEventThrottle" | "onScroll"> = {
    scrollEventThrottle: 100,
    onScroll({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) {
      const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (rest < layoutMeasurement.height && count < items.length) setCount(count + step);
      setPlace(Math.floor((count * contentOffset.y) / contentSize.height / step));
    },
  };
  return {
    rows: items.slice(0, count),
    scroll,
    /** Whether this row may be in sight. */
    isNear: (index: number) => Math.abs(Math.floor(index / step) - place) <= 1,
  };
}
