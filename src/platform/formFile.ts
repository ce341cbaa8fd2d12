import { File } from "expo-file-system";

/** A file on this device, as the camera and the photo library name it. */
export type LocalFile = { uri: string; type: string; name: string };

/** The file as a form takes it. */
export async function formFile({ uri }: LocalFile): Promise<Blob> {
  return new File(uri);
}
