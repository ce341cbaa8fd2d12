import { setTextSize } from "../simulator/textSize.web";

/**
 * Starts the app right after the bundle has run. The style library throws errors that it catches, and
 * while the bundle still runs, Chromium reads all of it again to say where.
 */
export function start(run: () => void) {
  queueMicrotask(() => {
    setTextSize();
    run();
  });
}
