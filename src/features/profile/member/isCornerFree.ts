import { PixelRatio } from "react-native";
import { device } from "#/platform/device/device";

/** Whether a word fits in beside the photo at the top of a profile, also a Spanish one. */
export const isCornerFree = () => device.window.width / PixelRatio.getFontScale() > 280;
