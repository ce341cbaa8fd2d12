import { PixelRatio } from "react-native";

/** For the `numberOfLines` of what is cut after one line. Large texts get a second one. */
export const oneLine = () => (PixelRatio.getFontScale() > 1 ? 2 : 1);
