/**
 * Lets callers animate their scrolling; the browser's variant turns this off.
 */
export const scrollsSmoothly = true;
