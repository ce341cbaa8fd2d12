export const scrollsSmoothly = true;
export const tellsDrags = true;

/** For the pages of a pager. Phones never skip one. */
export const stopHere = undefined;

/** Phones have none. */
export const onTrackpad = (_move: () => void) => ({});
