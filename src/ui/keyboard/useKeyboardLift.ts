import { isPhoneX, SAFEAREAVIEW_BOTTOM_OFFSET } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { useKeyboardHeight } from "#/state/keyboardHeight";

/**
 * How far the keyboard reaches into a screen that ends at the safe area. On Android it never does,
 * because there the whole app ends at the keyboard.
 */
export function useKeyboardLift() {
  const keyboardHeight = useKeyboardHeight();
  if (device.os === "android") return 0;
  return Math.max(0, isPhoneX ? keyboardHeight - SAFEAREAVIEW_BOTTOM_OFFSET : keyboardHeight);
}
