/** Longer than the second tap of a double tap takes. */
const DOUBLE_TAP_MS = 300;

let firstAt = -DOUBLE_TAP_MS;

/**
 * Ask it where a press takes something off a list: by the second tap of a double tap the next one may lie
 * under the finger.
 */
export function isSecondTap() {
  const now = performance.now();
  if (now - firstAt < DOUBLE_TAP_MS) return true;
  firstAt = now;
  return false;
}
