/*
 * Runs `useAsk` on fake time with two questions that fail until told otherwise and one that is
 * refused, and counts the calls after each round.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ApiResult } from "#/state/api/call";
import { useAsk } from "./useAsk";

const success: ApiResult = { type: "FIND_SUCCESS", response: {}, payload: {} };
const failure = (errorCode: number): ApiResult => ({ type: "FAILURE", errorCode, error: "" });

test("each question is asked until it is answered or refused, and servers in trouble get one at a time", async () => {
  jest.useFakeTimers();
  // Both mocks read this when they are called, so setting it later changes their next answer.
  let answer = failure(-1);
  const lost = [jest.fn(async () => answer), jest.fn(async () => answer)];
  const refused = jest.fn(async () => failure(404));
  const counts = () => [...lost, refused].map(({ mock }) => mock.calls.length);
  await renderHook(() => useAsk([...lost, refused]));
  const turn = () => act(async () => void (await jest.advanceTimersByTimeAsync(10_000)));

  expect(counts()).toEqual([1, 1, 1]);
  await turn();
  // A failure ends the round and moves that question to the back, so the other one comes next.
  expect(counts()).toEqual([2, 1, 1]);
  await turn();
  expect(counts()).toEqual([2, 2, 1]);
  answer = success;
  await turn();
  expect(counts()).toEqual([3, 3, 1]);
  await turn();
  expect(counts()).toEqual([3, 3, 1]);
  jest.useRealTimers();
});
