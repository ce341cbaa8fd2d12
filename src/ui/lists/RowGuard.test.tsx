/*
 * Checks that a guard hides a row that throws and recovers with the next record.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { RowGuard } from "./RowGuard";

test("a row that can't be drawn is left out, until the list uses it for another record", async () => {
  // React logs even errors that a boundary catches.
  jest.spyOn(console, "error").mockImplementation(() => {});
  const draw = (record: { text: unknown }) => (
    <RowGuard record={record}>
      <Text>{record.text as string}</Text>
    </RowGuard>
  );
  // React can't draw a plain object as a child, so this throws.
  const { rerender } = await render(draw({ text: { toString: 1 } }));
  expect(screen.toJSON()).toBeNull();
  await rerender(draw({ text: "Hi all" }));
  expect(screen.getByText("Hi all")).toBeTruthy();
});
