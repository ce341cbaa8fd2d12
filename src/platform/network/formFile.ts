import { File } from "expo-file-system";

/** A file on this device, as the camera and the photo library describe it. */
export type LocalFile = { uri: string; type: string; name: string };

/** Opens the file so that a form can send it. */
export async function formFile({ uri }: LocalFile): Promise<Blob> {
  return new File(uri);
}
