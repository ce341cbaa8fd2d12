/*
 * Shows a coloured bar with a text, a button and, if `onClose` is given, a cross. The `picture`
 * key settles three things at once: the drawing at the left, the analytics event that is sent, and
 * whether the button stands below the text or beside it. No state is held here and a press hides
 * nothing by itself: it only calls the handler from the props, so the parent has to take the
 * banner away.
 */
import { useEffect } from "react";
import { PixelRatio, Pressable, StyleSheet, Text, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { ClosePicture } from "../artwork/ClosePicture";
import { NoticePictures } from "../artwork/NoticePictures";
import { SlideView } from "../display/SlideView";

/** Large text takes more and higher lines. */
const HEIGHT = 100;

/** Banners lie over the screen. With larger text they would leave nothing of it. */
export const inBanner = { maxFontSizeMultiplier: 1.3 };

/**
 * The keys are the values that `picture` accepts, and they also pick from `NoticePictures`, so a
 * new key needs an entry there too. The values are the event names that analytics receives.
 */
const reports = {
  documents: "displaySignDocumentsToast",
  tools: "displayMissingEquipmentToast",
};

type Props = {
  /**
   * With a picture, this text is also sent to analytics, word for word.
   */
  text: string;
  buttonText?: string;
  picture?: keyof typeof reports;
  /**
   * Fills the whole banner. Text and label stay white on it, so a pale colour would make them
   * unreadable.
   */
  color?: string;
  onPress: () => void;
  /** Without it the banner stays until there is no more reason for it. */
  onClose?: () => void;
};

/** A banner that asks the user to do something first. */
export function InstructionToastView({
  text,
  buttonText = strings.submit,
  picture,
  color = colors.brandOrange,
  onPress,
  onClose,
}: Props) {
  // Reports once on mounting and again whenever the picture or the text changes. A text that
  // changes often, such as a countdown, would send an event for each change.
  useEffect(() => {
    if (picture) KelvoAnalytics.track(reports[picture], { text });
  }, [picture, text]);

  // The capital letter is needed: JSX takes a lower-case tag for a built-in element instead of
  // this variable.
  const Picture = picture && NoticePictures[picture];
  // The start position rises with the square of the font scale: at 1.5 it is -100 * 2.25 = -225,
  // at 1 it is -100.
  return (
    <View style={styles.frame}>
      <SlideView
        startY={-HEIGHT * PixelRatio.getFontScale() ** 2}
        style={[styles.banner, { backgroundColor: color }]}
      >
        {Picture ? <Picture /> : null}
        <View style={[styles.content, !picture && styles.row]}>
          <Text {...inBanner} style={[styles.text, !picture && { flex: 1 }]}>
            {text}
          </Text>
          <Pressable
            role="button"
            onPress={onPress}
            style={({ pressed }) => [styles.button, pressed && { opacity: 0.6 }]}
          >
            <Text {...inBanner} style={styles.label}>
              {buttonText}
            </Text>
          </Pressable>
        </View>
        {onClose ? (
          <Pressable
            role="button"
            accessibilityLabel={strings.close}
            hitSlop={12}
            onPress={onClose}
            style={styles.close}
          >
            <ClosePicture isWhite />
          </Pressable>
        ) : null}
      </SlideView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { minHeight: HEIGHT, overflow: "hidden" },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: HEIGHT,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  content: { flex: 1, alignItems: "flex-start", gap: 8 },
  row: { flexDirection: "row", alignItems: "center" },
  text: { fontFamily: "ProximaNova-Semibold", fontSize: 14, color: colors.white },
  button: {
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: "rgba(0, 0, 0, 0.2)",
  },
  label: { fontFamily: "ProximaNova-Semibold", fontSize: 12, color: colors.white },
  close: { position: "absolute", top: 8, right: 8 },
});
