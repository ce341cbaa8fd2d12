/*
 * Paints a backdrop of two glowing lamps on their cords in front of a vertical gradient. The
 * drawing fills the box absolutely and comes before the children, so they lie on top and don't
 * affect its size.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle, Defs, LinearGradient, Path, RadialGradient, Stop } from "react-native-svg";
import { colors } from "#/domain/constants/colors";

/** The colours at its upper and lower edge. */
export const evening = { top: "#0B4F29", bottom: colors.corvaneBackgroundGreen };

/** A restaurant in the evening fills the window. The children lie over it. */
export function BackgroundImage({ children }: PropsWithChildren) {
  // "slice" scales the 375 by 812 drawing by the larger of the two ratios, so no edge stays bare,
  // and "YMin" holds on to the top, where the lamps are. A box of 750 by 812 has the ratios 2 and
  // 1: the drawing becomes 1624 high and its lower half is cut off.
  return (
    <View style={styles.wall}>
      <Svg
        // In a browser its own shape would decide how high it is.
        width="100%"
        height="100%"
        style={StyleSheet.absoluteFill}
        viewBox="0 0 375 812"
        preserveAspectRatio="xMidYMin slice"
        aria-hidden
      >
        <Defs>
          <LinearGradient id="dusk" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={evening.top} />
            <Stop offset="0.7" stopColor={evening.bottom} />
          </LinearGradient>
          <RadialGradient id="glow">
            <Stop offset="0" stopColor={LAMPLIGHT} stopOpacity={0.5} />
            <Stop offset="0.35" stopColor={LAMPLIGHT} stopOpacity={0.16} />
            <Stop offset="1" stopColor={LAMPLIGHT} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Path d="M0 0H375V812H0z" fill="url(#dusk)" />
        <Circle cx={48} cy={124} r={124} fill="url(#glow)" />
        <Circle cx={327} cy={124} r={124} fill="url(#glow)" />
        <Path d="M48 0V92M327 0V92" stroke={colors.mint} strokeOpacity={0.7} strokeWidth={1.5} />
        <Path d="M22 118a26 26 0 0 1 52 0zM301 118a26 26 0 0 1 52 0z" fill="#083A1E" />
        <Path d="M38 118a10 9 0 0 0 20 0zM317 118a10 9 0 0 0 20 0z" fill={LAMPLIGHT} />
      </Svg>
      {children}
    </View>
  );
}

/**
 * May stand below the component because it is read only during a render.
 */
const LAMPLIGHT = "#FFE3A8";

const styles = StyleSheet.create({
  wall: { flex: 1, backgroundColor: evening.bottom },
});
