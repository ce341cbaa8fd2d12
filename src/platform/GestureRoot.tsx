import type { PropsWithChildren } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";

/** Around the whole app, for the swipes that leave a screen. */
export function GestureRoot({ children }: PropsWithChildren) {
  return <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>;
}
