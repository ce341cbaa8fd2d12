import { showMessagesInBackground } from "../pushes/pushes";

/** Starts the app. Android also does it without a window, only for a push. */
export function start(run: () => void) {
  showMessagesInBackground();
  run();
}

/**
 * An error that nobody catches ends the script, and an Android stays white. Call it once a screen stands: until
 * then a broken update must end, since only that brings back the one before.
 */
export function outliveErrors() {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error) => handle(error, false));
}
