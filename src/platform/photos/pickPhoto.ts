import {
  CameraType,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from "expo-image-picker";
import { device } from "../device/device";
import type { PhotoShape, PhotoSource, PickedPhoto } from "./photo";
import { renderPhoto } from "./renderPhoto";

/** Android's own chooser hands over the chosen photo alone, and needs no permission. */
async function mayUse(source: PhotoSource) {
  if (source === "camera") return (await requestCameraPermissionsAsync()).granted;
  return device.os === "android" || (await requestMediaLibraryPermissionsAsync()).granted;
}

/** Lets the user take a photo or choose one. */
export async function pickPhoto(source: PhotoSource, shape: PhotoShape): Promise<PickedPhoto> {
  if (!(await mayUse(source))) return "refused";
  const options: ImagePickerOptions = {
    mediaTypes: "images",
    allowsEditing: shape.isSquare,
    aspect: [1, 1],
    cameraType: shape.isSquare ? CameraType.front : CameraType.back,
  };
  const launch = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
  const picked = (await launch(options)).assets?.[0];
  if (!picked) return null;
  return renderPhoto(picked, shape);
}
