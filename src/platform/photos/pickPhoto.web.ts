import { isAllowed } from "../simulator/simulator.web";
import { fit, type PhotoShape, type PhotoSource, type PickedPhoto } from "./photo";

/** The sandbox's page gives and takes the permissions. A computer's files serve as both sources. */
export async function pickPhoto(source: PhotoSource, shape: PhotoShape): Promise<PickedPhoto> {
  if (!(await isAllowed(source === "camera" ? "camera" : "photos"))) return "refused";
  const file = await chooseFile();
  if (!file) return null;
  const picture = await createImageBitmap(file);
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
  const photo = await canvas.convertToBlob({ type: "image/jpeg", quality: 1 });
  return { uri: URL.createObjectURL(photo), ...size, size: photo.size };
}

const chooseFile = () =>
  new Promise<File | null>((choose) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = "image/*";
    input.onchange = () => choose(input.files?.[0] ?? null);
    input.oncancel = () => choose(null);
    input.click();
  });
