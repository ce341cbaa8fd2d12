import { Dimensions, PixelRatio, Platform } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

export type Device = {
  os: "ios" | "android";
  /** Without the bars that Android draws over the app. */
  window: { width: number; height: number };
  pixelRatio: number;
  insets: { top: number; right: number; bottom: number; left: number };
};

const { width, height } = initialWindowMetrics?.frame ?? Dimensions.get("window");
const insets = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };
const isAndroid = Platform.OS === "android";

export const device: Device = {
  os: isAndroid ? "android" : "ios",
  window: { width, height: isAndroid ? height - insets.top - insets.bottom : height },
  pixelRatio: PixelRatio.get(),
  insets,
};
