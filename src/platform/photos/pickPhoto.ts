import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  CameraType,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from "expo-image-picker";
import { device } from "../device/device";
import { fit, type PhotoShape, type PhotoSource, type PickedPhoto } from "./photo";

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
  const { part, size } = fit(picked, shape);
  const image = await ImageManipulator.manipulate(picked.uri).crop(part).resize(size).renderAsync();
  const photo = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  return { ...photo, size: new File(photo.uri).size };
}
