/** The position to choose when the worker types one. */
export const EXTERNAL_ROLE_IDS = { OTHER: 39 } as const;

/** Whether the role cells of a profile show their tags and answer to taps. No cell asks yet. */
export const SHOW_PROFILE_TAGS = false;

/** Longitude and latitude, for a user whose profile has none. */
export const NEW_YORK_COORDINATES: [number, number] = [-74.006, 40.7128];
