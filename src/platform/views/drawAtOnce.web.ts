import { flushSync } from "react-dom";

/** Changes what is on the page, before the browser lays out what was there until now. */
export const drawAtOnce = (change: () => void) => flushSync(change);
