/*
 * Drives the two refreshing hooks on fake time and counts how often they call `load`. Both sit on
 * `useLoad`, which makes the first request, while their own polling makes the later ones. The list
 * is steered through its fetching flags, the record through a hand-made navigation object. The
 * counts run on within each test, so the steps depend on their order.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import type { ApiResult } from "#/state/api/call";
import { notFetching } from "#/state/fetching";
import { useFreshList } from "./useFreshList";
import { useFreshRecord } from "./useFreshRecord";

const success: ApiResult = { type: "FIND_SUCCESS", response: {}, payload: {} };

test("a list is asked for once at first, then every minute, and after each wish of the store", async () => {
  jest.useFakeTimers();
  const load = jest.fn(async () => success);
  const { rerender } = await renderHook(
    (fetching: typeof notFetching) => useFreshList(load, fetching),
    {
      initialProps: notFetching,
    },
  );
  expect(load).toHaveBeenCalledTimes(1);
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(load).toHaveBeenCalledTimes(2);

  // What is wanted while a request is under way follows right after it.
  await rerender({ isFetching: true, needsFetching: true });
  expect(load).toHaveBeenCalledTimes(2);
  // Both flags count: the wish alone started nothing during the request, and its end now does.
  await act(() => rerender({ isFetching: false, needsFetching: true }));
  expect(load).toHaveBeenCalledTimes(3);

  // On a dead line the requests don't pile up.
  load.mockReturnValue(new Promise(() => {}));
  // Three ticks pass but only the first sends a request, since polling skips its turn while an
  // answer is awaited.
  await act(async () => jest.advanceTimersByTime(180_000));
  expect(load).toHaveBeenCalledTimes(4);

  // Without a first answer it is asked for no more often.
  const lost = jest.fn(async () => ({ type: "FIND_FAILURE", errorCode: -1, error: "No line" }));
  await renderHook(() => useFreshList(lost, notFetching));
  // The minutes go by in separate steps so that each failure arrives before the next tick.
  // `useLoad` does the repeating here and the list's own polling stands back: 1 + 2 calls, not 1 +
  // 4.
  for (let i = 0; i < 2; i++) await act(async () => jest.advanceTimersByTime(60_000));
  expect(lost).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test("an open record is asked for again only while its screen is in front, and when it comes back", async () => {
  jest.useFakeTimers();
  let isInFront = true;
  const tell: Record<string, () => void> = {};
  const addListener = (event: string, listener: () => void) => {
    tell[event] = listener;
    return () => {};
  };
  const navigation = { isFocused: () => isInFront, addListener } as never;
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
  );
  const load = jest.fn(async () => success);
  await renderHook(() => useFreshRecord(load, 1), { wrapper });
  // The first answer has to be in by now: while `isFirst` holds, a tick of the polling asks for
  // nothing.
  await act(async () => {});
  const minute = () => act(async () => jest.advanceTimersByTime(60_000));
  await minute();
  expect(load).toHaveBeenCalledTimes(2);

  isInFront = false;
  await act(async () => tell.blur?.());
  await minute();
  expect(load).toHaveBeenCalledTimes(2);
  isInFront = true;
  await act(async () => tell.focus?.());
  // No time has passed since the last count, so this request comes from the focus event and not
  // from the timer.
  expect(load).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
