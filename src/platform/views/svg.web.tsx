import { StyleSheet } from "react-native";
import type { SvgProps } from "react-native-svg";

/**
 * In place of `react-native-svg`, since a browser draws pictures by itself. An element that is missing
 * here needs only its name.
 */
export default function Svg({ style, ...props }: SvgProps) {
  return <svg {...(props as object)} style={StyleSheet.flatten(style) as object} />;
}

export const Circle = "circle";
export const Defs = "defs";
export const Ellipse = "ellipse";
export const G = "g";
export const Line = "line";
export const LinearGradient = "linearGradient";
export const Path = "path";
export const Polyline = "polyline";
export const RadialGradient = "radialGradient";
export const Rect = "rect";
export const Stop = "stop";
