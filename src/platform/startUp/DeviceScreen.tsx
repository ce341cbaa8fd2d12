import type { PropsWithChildren } from "react";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";

/** The screen of the phone, with its safe area. */
export function DeviceScreen({ children }: PropsWithChildren) {
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
