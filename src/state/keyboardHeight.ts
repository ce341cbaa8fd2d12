import { useSharedState } from "./hooks";

/** 0 while the keyboard is hidden. */
export const useKeyboardHeight = () => useSharedState(({ util }) => util.keyboardHeight);
