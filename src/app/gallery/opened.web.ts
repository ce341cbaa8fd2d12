import type { ComponentType } from "react";

const isAsked = location.pathname.endsWith("/gallery");

/** `/worker/gallery` and `/business/gallery` show the kit in place of the app. */
export const openedGallery: (() => ComponentType) | null = isAsked
  ? () => require("./Gallery").Gallery
  : null;
