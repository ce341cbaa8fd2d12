import { useContext } from "react";
import { isPhoneX, SAFEAREAVIEW_BOTTOM_OFFSET } from "#/domain/constants/sizes";
import { BelowScreen } from "#/navigation/belowScreen";
import { device } from "#/platform/device/device";
import { useKeyboardHeight } from "#/state/keyboardHeight";

/**
 * How far the keyboard reaches into a screen that ends at the safe area or at the tab bar. On Android it never does,
 * because there the whole app ends at the keyboard.
 */
export function useKeyboardLift() {
  const keyboardHeight = useKeyboardHeight();
  const below = useContext(BelowScreen) + (isPhoneX ? SAFEAREAVIEW_BOTTOM_OFFSET : 0);
  return device.os === "android" ? 0 : Math.max(0, keyboardHeight - below);
}
