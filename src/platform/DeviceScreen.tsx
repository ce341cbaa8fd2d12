import type { PropsWithChildren } from "react";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";

/** The whole screen of the phone, which tells everything below it where the bars and the notch are. */
export function DeviceScreen({ children }: PropsWithChildren) {
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
