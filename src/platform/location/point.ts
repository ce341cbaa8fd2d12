/** A place on the globe, in degrees. */
export type Point = { lat: number; lng: number };
