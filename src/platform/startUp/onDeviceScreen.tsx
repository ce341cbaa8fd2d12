import { type ComponentType, useState } from "react";
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from "react-native-safe-area-context";
import { measureDevice } from "../device/device";

type Load = () => ComponentType;

/**
 * Draws the app on the screen of the phone. Its code runs only when the safe area is known, since
 * screens take their sizes from it. When a push has started the script, there was no window to measure.
 */
export const onDeviceScreen = (load: Load) => () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <MeasuredApp load={load} />
  </SafeAreaProvider>
);

function MeasuredApp({ load }: { load: Load }) {
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  const [{ App }] = useState(() => {
    measureDevice({ frame, insets });
    return { App: load() };
  });
  return <App />;
}
