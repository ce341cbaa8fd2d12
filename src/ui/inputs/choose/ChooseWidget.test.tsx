/*
 * Drives the whole choosing page through what a user sees: closing, picking, loading and
 * searching. The tests run on fake timers, so the pause after a pick can be stepped through to the
 * millisecond.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Provider } from "react-redux";
import { type ApiResult, nothingToAsk } from "#/state/api/call";
import { createAppStore } from "#/state/store";
import { WindowLayer } from "../../windows/WindowLayer";
import { ChooseWidget } from "./ChooseWidget";

/**
 * The first two differ only in their id, so a lookup by name would find the wrong one.
 */
const locations = [
  { id: 1, name: "The Blue Door" },
  { id: 2, name: "The Blue Door" },
  { id: 3, name: "Zest" },
];

const store = createAppStore();
/**
 * Shared by the tests. Some compare the whole list of its calls, so none may be left over from an
 * earlier test.
 */
const onRequestClose = jest.fn();

const draw = (props: Partial<ComponentProps<typeof ChooseWidget>>) => (
  <Provider store={store}>
    <WindowLayer>
      <ChooseWidget
        visible
        value={locations[1]}
        values={locations}
        onRequestClose={onRequestClose}
        {...props}
      />
    </WindowLayer>
  </Provider>
);

const close = () => fireEvent.press(screen.getByRole("button", { name: "CLOSE" }));
/**
 * The async `act` also lets promises settle, so `wait(0)` is enough for an answer of `fetch` to be
 * drawn.
 */
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("closing without a pick hands back the marked row, also where another has its name", async () => {
  await render(draw({}));
  expect(screen.getAllByRole("radio", { checked: true })).toHaveLength(1);
  await close();
  expect(onRequestClose).toHaveBeenCalledWith(locations[1]);
});

test("a pick is reported once, a moment after the press or when the page is closed before", async () => {
  await render(draw({}));
  await fireEvent.press(screen.getByText("Zest"));
  // The pick is held for 200 ms: nothing may be reported at 199, and the next millisecond brings
  // it.
  await wait(199);
  expect(onRequestClose).not.toHaveBeenCalled();
  await wait(1);
  expect(onRequestClose.mock.calls).toEqual([[locations[2]]]);

  // The mock doesn't hide the page, so a second pick can be made on it. Closing reports that pick
  // at once and clears its timer, so the long wait adds no third call.
  await fireEvent.press(screen.getByText("Zest"));
  await close();
  await wait(1000);
  expect(onRequestClose.mock.calls).toEqual([[locations[2]], [locations[2]]]);
});

test("a list that is still empty is loaded again at each opening, and says why it stays empty", async () => {
  const fetch = jest.fn(async (): Promise<ApiResult> => nothingToAsk);
  const closed = { visible: false, values: [], fetch };
  await render(draw(closed));
  // Asked while still hidden, ahead of the first opening.
  expect(fetch).toHaveBeenCalledTimes(1);
  await screen.rerender(draw({ ...closed, visible: true }));
  expect(fetch).toHaveBeenCalledTimes(2);
  await wait(0);
  expect(screen.getByText("No results found")).toBeTruthy();
  // Hiding takes the empty page down, and that is why the next opening asks again.
  await screen.rerender(draw(closed));

  // Fails only once: the third call gets the error, and the fourth, from the retry, finds nothing
  // to ask again.
  fetch.mockResolvedValueOnce({ type: "FIND_FAILURE", errorCode: 500, error: "Closed" });
  await screen.rerender(draw({ ...closed, visible: true }));
  await wait(0);
  await fireEvent.press(screen.getByText("TRY AGAIN"));
  expect(fetch).toHaveBeenCalledTimes(4);
  await screen.rerender(draw(closed));
  // With rows at hand the opening asks nothing, so the count stays at four.
  await screen.rerender(draw({ ...closed, visible: true, values: locations }));
  expect(fetch).toHaveBeenCalledTimes(4);
});

test("the search stays a field while it has the focus, and is a chip afterwards", async () => {
  await render(draw({ showSearchBar: true }));
  const field = screen.getByPlaceholderText("Type name");
  await fireEvent(field, "focus");
  await fireEvent.changeText(field, "z");
  // The very same element has to be there. If a chip took its place after the first letter, the
  // user would lose the focus while typing.
  expect(screen.getByPlaceholderText("Type name")).toBe(field);
  expect(screen.queryByText("The Blue Door")).toBeNull();

  await fireEvent(field, "blur");
  // Removing the chip has to empty the search of the list as well as the field, so both rows come
  // back.
  await fireEvent.press(screen.getByRole("button", { name: "DELETE z" }));
  expect(screen.getAllByText("The Blue Door")).toHaveLength(2);
  expect(screen.getByPlaceholderText("Type name")).toHaveDisplayValue("");
});
