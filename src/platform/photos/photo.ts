export type PhotoSource = "camera" | "library";

export type PhotoShape = {
  /** The longer side in pixels. Larger pictures are made smaller. */
  maxSide: number;
  /** The user chooses a square part of the picture, and the camera is the one that faces them. */
  isSquare?: boolean;
  /** How much of the picture is kept, up to 1. With less the file gets smaller. */
  quality?: number;
};

/** A JPEG file on this device. `size` is in bytes. */
export type Photo = { uri: string; width: number; height: number; size: number };

/** Null: the user turned back. "refused": the app may not use the camera or the library. */
export type PickedPhoto = Photo | "refused" | null;

type Size = { width: number; height: number };

/** Which part of a picture is kept, and how large it becomes. */
export function fit({ width, height }: Size, { maxSide, isSquare }: PhotoShape) {
  const side = Math.min(width, height);
  const part = isSquare
    ? {
        originX: Math.floor((width - side) / 2),
        originY: Math.floor((height - side) / 2),
        width: side,
        height: side,
      }
    : { originX: 0, originY: 0, width, height };
  const scale = Math.min(1, maxSide / Math.max(part.width, part.height));
  const size = { width: Math.round(part.width * scale), height: Math.round(part.height * scale) };
  return { part, size };
}
