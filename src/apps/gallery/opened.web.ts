import { lazy } from "react";

const isAsked = location.pathname.endsWith("/gallery");

/** `/worker/gallery` and `/business/gallery` show the kit in place of the app. */
export const openedGallery = isAsked
  ? () => lazy(async () => ({ default: (await import("../scenes/chunk.web")).Gallery }))
  : null;
