import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { fit, type Photo, type PhotoShape } from "./photo";

/** Writes a picture in this shape to a file of its own. */
export async function renderPhoto({ uri }: Pick<Photo, "uri">, shape: PhotoShape): Promise<Photo> {
  const picture = ImageManipulator.manipulate(uri);
  const whole = await picture.renderAsync();
  const { part, size } = fit(whole, shape);
  // Otherwise it stays in memory for a while, as large as the camera made it.
  whole.release();
  const image = await picture.crop(part).resize(size).renderAsync();
  const photo = await image.saveAsync({ format: SaveFormat.JPEG, compress: shape.quality ?? 1 });
  return { ...photo, size: new File(photo.uri).size };
}
