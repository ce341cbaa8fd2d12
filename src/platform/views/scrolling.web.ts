export const scrollsSmoothly = false;

/** Scrolling by hand looks the same here as scrolling by the app. */
export const tellsDrags = false;
