/** Changes what is on the screen. */
export const drawAtOnce = (change: () => void) => change();
