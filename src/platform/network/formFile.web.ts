/*
 * Copies the bytes into a new Blob, so that it carries the given type whatever the fetch reported.
 */
import type { LocalFile } from "./formFile";

export async function formFile({ uri, type }: LocalFile): Promise<Blob> {
  const bytes = await (await fetch(uri)).arrayBuffer();
  return new Blob([bytes], { type });
}
