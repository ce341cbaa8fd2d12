/** Longer than the second tap of a double tap takes, or a press of somebody who sees nothing happen. */
const SECOND_TAP_MS = 500;

let openFrom = 0;

/**
 * Ask it where a press takes something off a list: by the second tap of a double tap the next one may lie
 * under the finger.
 */
export function isSecondTap(duration = SECOND_TAP_MS) {
  const now = performance.now();
  if (now < openFrom) return true;
  openFrom = now + duration;
  return false;
}

/** The rows have just moved: a finger that was on its way meant another one. */
export function waitForFingers() {
  openFrom = Math.max(openFrom, performance.now() + 250);
}
