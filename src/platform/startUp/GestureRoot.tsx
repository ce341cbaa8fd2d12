import type { PropsWithChildren } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";

/** The swipes that close a screen need this around the whole app. */
export function GestureRoot({ children }: PropsWithChildren) {
  return <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>;
}
