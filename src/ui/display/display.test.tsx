/*
 * Renders an amount label and a pull-to-refresh control and checks what reaches the screen.
 */
import { act, render, screen } from "@testing-library/react-native";
import { MoneyLabel } from "./MoneyLabel";
import { refreshControl } from "./refreshControl";

// A string in place of the component renders as a plain element, so the tests can read
// `refreshing` and call `onRefresh` on the root.
jest.mock("#/platform/views/RefreshControl", () => ({ RefreshControl: "RefreshControl" }));

test("an amount has its cents, and a minus stands after the dollar sign", async () => {
  await render(<MoneyLabel rate={-123450} unit="/HR" />);
  expect(screen.root).toHaveTextContent("$-1,234.50/HR");
});

test("a pulled list spins until the refresh has ended, also when it failed", async () => {
  let fail = () => {};
  const refresh = () => new Promise((_done, reject) => (fail = reject));
  await render(refreshControl(refresh));
  let pulled: Promise<void> | undefined;
  await act(async () => {
    pulled = screen.root?.props.onRefresh();
  });
  expect(screen.root?.props.refreshing).toBe(true);
  // `pull` clears its flag in a `finally` but lets the error through, so the promise rejects here
  // and has to be caught for the test to go on.
  await act(async () => {
    fail();
    await pulled?.catch(() => {});
  });
  expect(screen.root?.props.refreshing).toBe(false);
});
