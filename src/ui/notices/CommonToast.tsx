import { useEffect, useRef } from "react";
import { PixelRatio, Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ClosePicture } from "../artwork/ClosePicture";
import { type Slide, SlideView } from "../display/SlideView";
import { SelectedIcon } from "../icons/marks";

/** Large text takes more and higher lines. */
const HEIGHT = 50;
const SHOWS_MS = 3000;

type Props = {
  title: string;
  actionTitle?: string;
  /** Something has been done, not undone. */
  check?: boolean;
  /** What the action started is under way. Until it has ended, the toast stays. */
  isBusy?: boolean;
  onNext?: () => void;
  /** It has gone by itself. */
  onClose: () => void;
};

/** A dark bar that tells what has just happened, and soon goes again. */
export function CommonToast({ title, actionTitle, check, isBusy = false, onNext, onClose }: Props) {
  const slide = useRef<Slide>(null);
  const close = useRef(onClose);
  close.current = onClose;

  useEffect(() => {
    if (isBusy) return;
    const timer = setTimeout(() => slide.current?.dismiss(() => close.current()), SHOWS_MS);
    return () => clearTimeout(timer);
  }, [isBusy]);

  return (
    <View style={styles.frame}>
      <SlideView ref={slide} startY={-HEIGHT * PixelRatio.getFontScale() ** 2} style={styles.bar}>
        {check ? <SelectedIcon /> : <ClosePicture isWhite />}
        <Text role="status" style={styles.title}>
          {title}
        </Text>
        {actionTitle ? (
          <Pressable role="button" disabled={isBusy} hitSlop={14} onPress={onNext}>
            <Text style={[styles.action, isBusy && { opacity: 0.4 }]}>{actionTitle}</Text>
          </Pressable>
        ) : null}
      </SlideView>
    </View>
  );
}

const font = { fontFamily: "ProximaNova-Semibold", fontSize: 14 };

const styles = StyleSheet.create({
  frame: { minHeight: HEIGHT, overflow: "hidden" },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: HEIGHT,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: "#494949",
  },
  title: { ...font, flex: 1, color: colors.white },
  action: { ...font, color: "#FFB81C" },
});
