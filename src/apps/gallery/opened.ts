import type { ComponentType } from "react";

/** The gallery of the kit, where the page address asks for it. Phones have none. */
export const openedGallery: (() => ComponentType) | null = null;
