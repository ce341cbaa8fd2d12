import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { fit, type Photo, type PhotoShape } from "./photo";

type Picture = Pick<Photo, "uri" | "width" | "height">;

/** Writes a picture in this shape to a file of its own. */
export async function renderPhoto(picture: Picture, shape: PhotoShape): Promise<Photo> {
  const { part, size } = fit(picture, shape);
  const image = await ImageManipulator.manipulate(picture.uri)
    .crop(part)
    .resize(size)
    .renderAsync();
  const photo = await image.saveAsync({ format: SaveFormat.JPEG, compress: shape.quality ?? 1 });
  return { ...photo, size: new File(photo.uri).size };
}
