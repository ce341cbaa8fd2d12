/*
 * Checks that onDeviceScreen runs the app's code only once the safe area is known.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { device } from "../device/device";
import { onDeviceScreen } from "./onDeviceScreen";

// Without initial metrics the provider draws no children until its native event comes.
jest.mock("react-native-safe-area-context", () => ({
  ...jest.requireActual("react-native-safe-area-context"),
  initialWindowMetrics: null,
}));

test("a start without a window waits for its size before any screen takes it", async () => {
  // The inset is read while loading, not while drawing, so loading before the measurement would
  // show.
  const App = onDeviceScreen(() => {
    const { top } = device.insets;
    return () => <Text>{`Below ${top}`}</Text>;
  });
  await render(<App />);
  expect(screen.queryByText(/Below/)).toBeNull();
  const frame = { x: 0, y: 0, width: 400, height: 800 };
  const insets = { top: 30, right: 0, bottom: 20, left: 0 };
  await fireEvent(screen.root as never, "insetsChange", { nativeEvent: { frame, insets } });
  screen.getByText("Below 30");
});
