/*
 * Decodes the image behind a URI, draws the part that `fit` chose onto a canvas at the target
 * size, and encodes that as a JPEG behind a new object URL.
 */
import { fit, type Photo, type PhotoShape } from "./photo";

export async function renderPhoto({ uri }: Pick<Photo, "uri">, shape: PhotoShape): Promise<Photo> {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const { part, size } = fit(picture, shape);
  const canvas = new OffscreenCanvas(size.width, size.height);
  canvas
    .getContext("2d")
    ?.drawImage(
      picture,
      part.originX,
      part.originY,
      part.width,
      part.height,
      0,
      0,
      size.width,
      size.height,
    );
  const photo = await canvas.convertToBlob({ type: "image/jpeg", quality: shape.quality ?? 1 });
  // The spread gives width and height; the last `size` counts bytes.
  return { uri: URL.createObjectURL(photo), ...size, size: photo.size };
}
