/** A browser has no date picker that looks like a phone's. The kit draws its own wheels. */
export const SystemWheels = null;
export const askForDay = null;
