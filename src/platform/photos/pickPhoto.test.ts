/*
 * Plays through the loss of a photo when the app ends behind the camera. A camera that never
 * answers leaves the stored opening time in place, and files written to the mocked folder then act
 * as what it left behind. The steps build on each other through that folder and the storage.
 */
import { File } from "expo-file-system";
import { type ImagePickerAsset, launchCameraAsync } from "expo-image-picker";
import { pickPhoto } from "./pickPhoto";

const mockFiles: File[] = [];

jest.mock("expo-image-picker", () => ({
  CameraType: {},
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: jest.fn(),
}));
jest.mock("expo-file-system", () => ({
  Paths: {},
  File: class {},
  Directory: class {
    exists = true;
    list = () => mockFiles;
  },
}));
// Handing the picture back unchanged lets the checks tell by identity which one was picked.
jest.mock("./renderPhoto", () => ({ renderPhoto: async (picture: object) => picture }));

function write(size: number, inMs: number) {
  const file = Object.assign(new File(), { size, modificationTime: Date.now() + inMs });
  mockFiles.push(file);
  return file;
}

test("a photo isn't lost when Android ends the app while the camera is open", async () => {
  const camera = jest.mocked(launchCameraAsync);
  const take = (maxSide = 100) => pickPhoto("camera", { maxSide });
  const endBehindCamera = () =>
    new Promise<void>((opened) => {
      // Resolves once the camera is open, when the time is already stored, and then leaves the
      // picker waiting for good.
      camera.mockImplementationOnce(() => {
        opened();
        return new Promise(() => {});
      });
      void take();
    });
  await endBehindCamera();
  // This one is older than the opening and the next is empty, so only the third counts as lost.
  write(9, -5000);
  write(0, 5000);
  const photo = write(9, 5000);
  expect(await take()).toBe(photo);

  // They take a better one, and another one: what the camera has answered isn't lost.
  const assets = [{ uri: "better" } as ImagePickerAsset];
  camera.mockResolvedValue({ canceled: false, assets });
  expect(await take()).toBe(assets[0]);
  expect(await take()).toBe(assets[0]);

  // What was meant for a post isn't their portrait.
  await endBehindCamera();
  // The stored size is 100, not 50, so the camera opens instead.
  expect(await take(50)).toBe(assets[0]);
});
