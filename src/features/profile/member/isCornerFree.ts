import { PixelRatio } from "react-native";

/** Whether a word fits in beside the photo at the top of a profile. Large texts would cover it. */
export const isCornerFree = () => PixelRatio.getFontScale() <= 1.3;
