/*
 * Three mounted hooks, two for gig 1 and one for gig 2, show that the lock is shared by gig id and
 * lifted when the deed ends.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useUnderWay } from "./useUnderWay";

test("a gig is started once, although its card and its bar both have the button", async () => {
  const card = await renderHook(() => useUnderWay(1));
  const bar = await renderHook(() => useUnderWay(1));
  const otherGig = await renderHook(() => useUnderWay(2));
  let answer = (_status: string) => {};
  const send = jest.fn(() => new Promise<string>((resolve) => (answer = resolve)));

  // The array keeps act from waiting for the inner promise, which can't resolve until answer is
  // called further down.
  const first = await act(async () => [card.result.current.run("clockIn", send)]);
  expect(bar.result.current.busy).toBe("clockIn");
  expect(otherGig.result.current.busy).toBeNull();
  expect(await bar.result.current.run("clockIn", send)).toBeNull();
  expect(send).toHaveBeenCalledTimes(1);

  await act(async () => answer("done"));
  expect(await first[0]).toBe("done");
  expect(bar.result.current.busy).toBeNull();
});
