/** Starts the app. */
export const start = (run: () => void) => run();
