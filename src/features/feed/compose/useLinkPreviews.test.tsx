/*
 * Checks which link is previewed at the end of a series of steps, each of them a new text or a
 * removal. The real hook runs against a faked dispatch and a faked clock.
 */
import { act, renderHook } from "@testing-library/react-native";
import { type ApiAction, CALL_API_SHARED } from "#/state/api/call";
import { useLinkPreviews } from "./useLinkPreviews";

type Asked = Extract<ApiAction<unknown, { url: string }>, { [CALL_API_SHARED]: unknown }>;

/** Every page has a picture, except bare.com. */
const mockDispatch = async ({ [CALL_API_SHARED]: { payload } }: Asked) => ({
  type: "SUCCESS",
  response: { images: payload?.url.includes("bare") ? [] : [{ image: "picture" }] },
});
// Jest lifts this call above the imports, and lets it use an outer name only if that begins with
// `mock`. The name is read when the hook runs, by which time it has its value.
jest.mock("#/state/hooks", () => ({ useAppDispatch: () => mockDispatch }));

/**
 * A symbol can't be mistaken for a typed text.
 */
const REMOVE = Symbol();

/** Types one text after the other, with a rest behind each, and returns what is previewed in the end. */
async function previewAfter(steps: (string | typeof REMOVE)[]) {
  jest.useFakeTimers();
  const { result, rerender } = await renderHook((text: string) => useLinkPreviews(text), {
    initialProps: "",
  });
  for (const step of steps) {
    if (step === REMOVE) await act(async () => result.current.remove());
    else await rerender(step);
    // Longer than the hook's pause of 500, so its timer fires and the links are asked for before
    // the next step.
    await act(async () => jest.advanceTimersByTime(1000));
  }
  jest.useRealTimers();
  return result.current.preview?.link.replace("https://", "");
}

// In the third row the longer link has no picture, and one.com doesn't come back, because the new
// link begins with it and so counts as the same one, typed on.
test.each<[string, (string | typeof REMOVE)[], string | undefined]>([
  ["the first with a picture", ["bare.com a@b.com one.com two.com"], "one.com"],
  ["a link that is typed on", ["one.com", "one.com/menu"], "one.com/menu"],
  ["also when the longer one has no picture", ["one.com", "one.com/bare"], undefined],
  ["a link that was deleted from the text", ["one.com/menu", ""], "one.com/menu"],
  ["the next after one was removed", ["one.com two.com", REMOVE], "two.com"],
  ["none when the only one was removed", ["one.com", REMOVE, "one.com!", ""], undefined],
])("shows %s", async (_what, steps, expected) => {
  expect(await previewAfter(steps)).toBe(expected);
});
