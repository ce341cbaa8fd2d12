import type { ViewStyle } from "react-native";

export const scrollsSmoothly = false;

/** Scrolling by hand looks the same here as scrolling by the app. */
export const tellsDrags = false;

/** Otherwise a quick swipe would skip a page. */
export const stopHere = { scrollSnapAlign: "start", scrollSnapStop: "always" } as ViewStyle;

/** Two fingers on a trackpad move pages as one on a phone does. */
export const onTrackpad = (move: () => void) => ({
  onWheel({ deltaX, deltaY }: { deltaX: number; deltaY: number }) {
    if (Math.abs(deltaX) > Math.abs(deltaY)) move();
  },
});

/**
 * A browser scrolls to what is merely hidden. On a busy machine a press on a sheet that has yet to slide up
 * would pull the app out from under its shield, and then miss.
 */
export const clipped = { overflow: "clip" } as object;
