import { useRef, useState } from "react";
import { FEED_IMAGE_MAX_DIMENSION, FEED_PHOTO_SIZE_LIMIT } from "#/domain/constants/feed";
import type { Photo, PhotoShape, PhotoSource } from "#/platform/photos/photo";
import { renderPhoto } from "#/platform/photos/renderPhoto";
import { usePickPhoto } from "#/shared/photos/usePickPhoto";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";

const PICKED: PhotoShape = { maxSide: 2048, quality: 0.8 };
const SMALL: PhotoShape = { maxSide: FEED_IMAGE_MAX_DIMENSION, quality: 0.2 };

/** Readers would not be shown a larger one. */
async function makeSmall(photo: Photo) {
  if (photo.size < FEED_PHOTO_SIZE_LIMIT) return photo;
  const small = await renderPhoto(photo, SMALL);
  if (small.size < FEED_PHOTO_SIZE_LIMIT) return small;
  throw new Error(strings.something_went_wrong);
}

/** Null, and an alert, when that can't be done. */
const tryToMakeSmall = (photo: Photo) =>
  makeSmall(photo).catch((reason) => {
    openNext({
      title: "Could not compress image",
      subTitle: reason instanceof Error ? reason.message : String(reason),
      negativeText: strings.ok,
    });
    return null;
  });

/** The photo of a post. It is made small while the member writes. */
export function usePostPhoto(begun: Photo | null = null) {
  const pickPhoto = usePickPhoto();
  const [photo, setPhoto] = useState(begun);
  const small = useRef<Promise<Photo | null> | null>(null);

  function shrink(picked: Photo) {
    const made = tryToMakeSmall(picked).then((file) => {
      // The next call tries again.
      if (!file && small.current === made) small.current = null;
      return file;
    });
    small.current = made;
    return made;
  }

  return {
    photo,
    async pick(source: PhotoSource) {
      const picked = await pickPhoto(source, PICKED);
      if (!picked) return;
      setPhoto(picked);
      shrink(picked);
    },
    remove() {
      setPhoto(null);
      small.current = null;
    },
    /** The file to upload. Null when it is too large, of which the member has been told. */
    getSmall: async (picked: Photo) => small.current ?? shrink(picked),
  };
}
