/*
 * Stacks three parts over the background: the words, which take whatever height is left, then the
 * team, then the counter at the bottom. Because the counter's height is fixed and the words give
 * way, the people stand directly on its edge at every window height.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { Logo } from "#/ui/typography/Logo";
import { BackgroundImage } from "../../BackgroundImage";
import { entryScale, FOOT_HEIGHT, MAX_GROWTH } from "./sizes";
import { TeamPicture } from "./TeamPicture";

/**
 * TutorialScene also gives this colour to the lower window bar, so that the counter seems to go on
 * beneath it.
 */
export const counterColor = "#0B5A2C";
/**
 * Higher than the foot, because the page dots begin at FOOT_HEIGHT and should still have the
 * counter behind them.
 */
const COUNTER_HEIGHT = FOOT_HEIGHT + 24;

/** The team stands ready behind the counter, on which the buttons lie. */
export function WelcomePage() {
  // The smaller scale wins. In a window 320 wide and 737 high that is 320 / 340, about 0.94, and
  // the picture becomes about 311 wide. At a width of 390 the height decides, with a scale of 1
  // and a width of 330.
  return (
    <BackgroundImage>
      <View style={styles.words}>
        <Logo color={colors.white} size={44 * entryScale} />
        <Text maxFontSizeMultiplier={MAX_GROWTH} style={styles.promise}>
          {"Never be\nshort-staffed again."}
        </Text>
      </View>
      <View style={styles.team}>
        <TeamPicture scale={Math.min(device.window.width / 340, entryScale)} />
      </View>
      <View style={styles.counter} />
    </BackgroundImage>
  );
}

const styles = StyleSheet.create({
  words: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 16 * entryScale,
    paddingTop: device.os === "ios" ? device.insets.top : 0,
  },
  promise: {
    fontFamily: "ProximaNova-Bold",
    fontSize: 26 * entryScale,
    color: colors.white,
    textAlign: "center",
  },
  team: { alignItems: "center" },
  counter: {
    height: COUNTER_HEIGHT,
    // Rounding would leave a thin line of the wall below it.
    marginBottom: -1,
    borderTopWidth: 8,
    borderTopColor: colors.mint,
    backgroundColor: counterColor,
  },
});
