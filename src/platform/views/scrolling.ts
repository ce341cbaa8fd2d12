import type { ViewStyle } from "react-native";

export const scrollsSmoothly = true;
export const tellsDrags = true;

/** For the pages of a pager. Phones never skip one. */
export const stopHere = undefined;

/** Phones have none. */
export const onTrackpad = (_move: () => void) => ({});

/** Nothing scrolls to what lies outside. */
export const clipped: ViewStyle = { overflow: "hidden" };
