import type { Point } from "./point";

/** A browser can't search for an address. */
export const geocodeWithPhone = async (_address: string): Promise<Point[]> => [];
