/*
 * Checks which answers `useLoad` lets through to the screen and when it asks again without being
 * told. Two tests hold requests open and answer them by hand, so that order and timing are theirs
 * to choose. The last one runs on fake time and compares two error codes.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ApiResult } from "#/state/api/call";
import { useLoad } from "./useLoad";

const success: ApiResult = { type: "FIND_SUCCESS", response: {}, payload: {} };
const failure: ApiResult = { type: "FIND_FAILURE", errorCode: 500, error: "Closed" };

/** Requests that are answered by hand, in any order. */
function createServer() {
  // Requests stand here in the order they were made, so `answer(0, …)` settles the first, even
  // when a later one is already open.
  const answers: ((result: ApiResult) => void)[] = [];
  const load = () => new Promise<ApiResult>((done) => answers.push(done));
  return {
    load,
    answer: (turn: number, result: ApiResult) => act(async () => answers[turn]?.(result)),
  };
}

test("a first failure can be tried again, and a failed refresh keeps what is there", async () => {
  const { load, answer } = createServer();
  const { result } = await renderHook(() => useLoad(load));
  expect(result.current).toMatchObject({ isFirst: true, isLoading: true });
  await answer(0, failure);
  expect(result.current).toMatchObject({ isLoading: false, error: "Closed" });
  // The braces keep the promise of `reload` from being returned. `act` would otherwise wait for an
  // answer that is only given after it.
  await act(async () => {
    result.current.reload();
  });
  await answer(1, success);
  expect(result.current).toMatchObject({ isFirst: false, isLoading: false, error: undefined });
  await act(async () => {
    result.current.reload();
  });
  await answer(2, failure);
  // The earlier success has no error, so its outcome is kept and the new failure is dropped.
  expect(result.current).toMatchObject({ isFirst: false, isLoading: false, error: undefined });
});

test("a late answer to an earlier question doesn't count", async () => {
  const { load, answer } = createServer();
  const { result, rerender } = await renderHook(({ id }: { id: number }) => useLoad(load, id), {
    initialProps: { id: 1 },
  });
  await rerender({ id: 2 });
  // The new id has made turn 2 the latest, so this answer to turn 1 is ignored and the hook still
  // counts as loading.
  await answer(0, failure);
  expect(result.current).toMatchObject({ isFirst: true, isLoading: true });
  await answer(1, success);
  expect(result.current).toMatchObject({ isFirst: false, isLoading: false, error: undefined });
});

test.each([
  ["got no answer", 500, 2],
  ["was refused", 404, 1],
])("what %s is quietly asked for as often as it can help", async (_what, errorCode, times) => {
  jest.useFakeTimers();
  const load = jest.fn(async () => ({ ...failure, errorCode }));
  const { result } = await renderHook(() => useLoad(load));
  await act(async () => {});
  // The repeat stays open on purpose: had it set `isLoading`, the flag would still be true at the
  // end.
  load.mockReturnValue(new Promise(() => {}));
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(load).toHaveBeenCalledTimes(times);
  expect(result.current.isLoading).toBe(false);
  jest.useRealTimers();
});
