/*
 * Checks that DrawingGuard shows a button in place of a child that throws, and draws the child
 * again after a press.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { DrawingGuard } from "./DrawingGuard";

let isBroken = true;
function App() {
  if (isBroken) throw new Error("No such colour");
  return <Text>GIGS</Text>;
}

test("an app that could not be drawn starts anew when the user tries again", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  await render(
    <DrawingGuard>
      <App />
    </DrawingGuard>,
  );
  // Must change before the press, which draws App again.
  isBroken = false;
  await fireEvent.press(screen.getByRole("button"));
  expect(screen.getByText("GIGS")).toBeTruthy();
});
