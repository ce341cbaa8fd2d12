import { Directory, File, Paths } from "expo-file-system";
import {
  CameraType,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from "expo-image-picker";
import { device } from "../device/device";
import { storage } from "../storage/storage";
import type { PhotoShape, PhotoSource, PickedPhoto } from "./photo";
import { renderPhoto } from "./renderPhoto";

/** Android's own chooser hands over the chosen photo alone, and needs no permission. */
async function mayUse(source: PhotoSource) {
  if (source === "camera") return (await requestCameraPermissionsAsync()).granted;
  return device.os === "android" || (await requestMediaLibraryPermissionsAsync()).granted;
}

/** Whoever comes back later wants to take a new one. */
const IS_MISSED_FOR_MS = 10 * 60_000;

/**
 * When memory is short, Android ends the app while the camera is open, and nobody hears its answer. But the
 * photo lies in the picker's folder. Only what asks for the same size gets it: a post's photo is no portrait.
 */
async function findLostPhoto({ maxSide }: PhotoShape) {
  const stored = String(await storage.get("cameraOpenedAt"));
  const [openedAt = 0, size] = stored.split(" ").map(Number);
  // Before the look: a damaged photo must not keep the camera shut.
  await storage.remove("cameraOpenedAt");
  const folder = new Directory(Paths.cache, "ImagePicker");
  const isMissed = size === maxSide && Date.now() - openedAt <= IS_MISSED_FOR_MS;
  if (!isMissed || !folder.exists) return;
  const isLost = (file: File) => file.size > 0 && Number(file.modificationTime) > openedAt;
  return folder.list().find((file) => file instanceof File && isLost(file));
}

/** Lets the user take a photo or choose one. */
export async function pickPhoto(source: PhotoSource, shape: PhotoShape): Promise<PickedPhoto> {
  if (!(await mayUse(source))) return "refused";
  if (source === "camera") {
    const lost = await findLostPhoto(shape);
    if (lost) return renderPhoto(lost, shape);
    await storage.set("cameraOpenedAt", `${Date.now()} ${shape.maxSide}`);
  }
  const options: ImagePickerOptions = {
    mediaTypes: "images",
    allowsEditing: shape.isSquare,
    aspect: [1, 1],
    cameraType: shape.isSquare ? CameraType.front : CameraType.back,
  };
  const launch = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
  const picked = (await launch(options)).assets?.[0];
  if (!picked) return null;
  // It lies in the picker's folder too, also from the library, and isn't lost.
  await storage.remove("cameraOpenedAt");
  return renderPhoto(picked, shape);
}
