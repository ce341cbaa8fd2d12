import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { fit, type Photo, type PhotoShape } from "./photo";

/** Writes a picture in this shape to a file of its own. */
export async function renderPhoto({ uri }: Pick<Photo, "uri">, shape: PhotoShape): Promise<Photo> {
  const picture = ImageManipulator.manipulate(uri);
  const { part, size } = fit(await picture.renderAsync(), shape);
  const image = await picture.crop(part).resize(size).renderAsync();
  const photo = await image.saveAsync({ format: SaveFormat.JPEG, compress: shape.quality ?? 1 });
  return { ...photo, size: new File(photo.uri).size };
}
