import { useEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet, type View } from "react-native";
import { device } from "#/platform/device/device";
import { leadInto } from "#/platform/device/screenReader";
import { useNativeDriver } from "#/platform/views/nativeDriver";
import { isHere, type OpenWindow } from "./windows";

const SLIDE_MS = 250;

type Props = { window: OpenWindow; onGone: () => void };

/** In a file of its own, so that the start doesn't load the animations. */
export function SlidingWindow({ window, onGone }: Props) {
  const { slides, isOpen, content } = window;
  const [offset] = useState(() => new Animated.Value(slides ? device.window.height : 0));
  // Whoever closes a window and leaves at once still sees it slide away.
  const isWaiting = useRef(false);
  if (isOpen) isWaiting.current = !isHere(window);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only opening and closing move it.
  useEffect(() => {
    if (!slides) return;
    const animation = Animated.timing(offset, {
      toValue: isOpen ? 0 : device.window.height,
      duration: SLIDE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    animation.start(({ finished }) => {
      if (finished && !isOpen) onGone();
    });
    return () => animation.stop();
  }, [isOpen]);
  const view = useRef<View>(null);
  const isInFront = isHere(window);
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => view.current && leadInto(view.current), SLIDE_MS + 50);
    return () => clearTimeout(timer);
  }, [isInFront]);
  return (
    <Animated.View
      ref={view}
      style={[
        StyleSheet.absoluteFill,
        { transform: [{ translateY: offset }] },
        isWaiting.current && { display: "none" },
      ]}
      pointerEvents="box-none"
    >
      {content}
    </Animated.View>
  );
}
