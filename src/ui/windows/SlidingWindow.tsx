import { useEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { device } from "#/platform/device/device";
import { useNativeDriver } from "#/platform/views/nativeDriver";
import { isHere, type OpenWindow } from "./windows";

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
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    animation.start(({ finished }) => {
      if (finished && !isOpen) onGone();
    });
    return () => animation.stop();
  }, [isOpen]);
  return (
    <Animated.View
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
