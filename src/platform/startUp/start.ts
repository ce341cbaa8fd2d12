import { showMessagesInBackground } from "../pushes/pushes";

/** Starts the app. Android also does it without a window, only for a push. */
export function start(run: () => void) {
  showMessagesInBackground();
  run();
}
