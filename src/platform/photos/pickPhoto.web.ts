/*
 * Lets the user pick an image file in the browser and hands it to `renderPhoto` through an object
 * URL. Without the permission the answer is "refused", and without a file it is null.
 */
import { isAllowed } from "../simulator/simulator.web";
import type { PhotoShape, PhotoSource, PickedPhoto } from "./photo";
import { renderPhoto } from "./renderPhoto.web";

/** The sandbox's page gives and takes the permissions. A computer's files serve as both sources. */
export async function pickPhoto(source: PhotoSource, shape: PhotoShape): Promise<PickedPhoto> {
  if (!(await isAllowed(source === "camera" ? "camera" : "photos"))) return "refused";
  const file = await chooseFile();
  if (!file) return null;
  return renderPhoto({ uri: URL.createObjectURL(file) }, shape);
}

const chooseFile = () =>
  new Promise<File | null>((choose) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = "image/*";
    input.onchange = () => choose(input.files?.[0] ?? null);
    // Closing the dialog fires no change event, so without this the promise would stay pending.
    input.oncancel = () => choose(null);
    input.click();
  });
