/*
 * Checks that the file for the upload is that of the photo picked last, and that making it small
 * is tried again after a failure. Picking, rendering and dialogs are mocked, so the sizes alone
 * decide what happens: one lies above the limit, the other below.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { Photo } from "#/platform/photos/photo";
import { renderPhoto } from "#/platform/photos/renderPhoto";
import { openNext } from "#/ui/dialogs/dialogs";
import { usePostPhoto } from "./usePostPhoto";

const mockPick = jest.fn<Promise<Photo>, []>();
jest.mock("#/shared/photos/usePickPhoto", () => ({ usePickPhoto: () => mockPick }));
jest.mock("#/platform/photos/renderPhoto");
jest.mock("#/ui/dialogs/dialogs");
const render = jest.mocked(renderPhoto);

const photo = (uri: string, size: number): Photo => ({ uri, size, width: 100, height: 100 });
const large = photo("large", 3_000_000);
const small = photo("small", 900_000);

async function pick(...photos: Photo[]) {
  const { result } = await renderHook(() => usePostPhoto());
  for (const one of photos) {
    mockPick.mockResolvedValueOnce(one);
    await act(() => result.current.pick("library"));
  }
  return result;
}

test("the file belongs to the photo that was picked last", async () => {
  // The first photo's rendering never ends, so `getSmall` would hang if it still waited for that
  // one. The second photo is small enough to need no rendering.
  render.mockReturnValueOnce(new Promise(() => {}));
  const { current } = await pick(large, small);
  expect(await current.getSmall(small)).toBe(small);
});

test("a photo that stays too large is told of, and each try makes it small anew", async () => {
  // The first answer is used up by the pick: a file as large as before counts as a failure. The
  // error is left for the first `getSmall`, so its message is in the last alert.
  render.mockResolvedValueOnce(large).mockRejectedValueOnce(new Error("The phone is full."));
  const { current } = await pick(large);
  expect(await current.getSmall(large)).toBeNull();
  expect(openNext).toHaveBeenLastCalledWith(
    expect.objectContaining({
      title: "Could not compress image",
      subTitle: "The phone is full.",
    }),
  );
  render.mockResolvedValueOnce(small);
  expect(await current.getSmall(large)).toBe(small);
});
