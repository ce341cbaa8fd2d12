import { Dimensions, PixelRatio, Platform } from "react-native";
import { initialWindowMetrics, type Metrics } from "react-native-safe-area-context";

export type Device = {
  os: "ios" | "android";
  /** Without the bars that Android draws over the app. */
  window: { width: number; height: number };
  pixelRatio: number;
  insets: { top: number; right: number; bottom: number; left: number };
};

const isAndroid = Platform.OS === "android";

function measure({ frame: { width, height }, insets }: Metrics) {
  return {
    window: { width, height: isAndroid ? height - insets.top - insets.bottom : height },
    insets,
  };
}

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };
const guess = { frame: { x: 0, y: 0, ...Dimensions.get("window") }, insets: noInsets };

export const device: Device = {
  os: isAndroid ? "android" : "ios",
  pixelRatio: PixelRatio.get(),
  ...measure(initialWindowMetrics ?? guess),
};

/** For a script that was started before there was a window. */
export const measureDevice = (metrics: Metrics) => void Object.assign(device, measure(metrics));
