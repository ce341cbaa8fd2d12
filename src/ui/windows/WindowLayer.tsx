import { type PropsWithChildren, useEffect, useRef, useState, useSyncExternalStore } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { Blurrable } from "#/platform/Blurrable";
import { onBackKey } from "#/platform/backKey";
import { device } from "#/platform/device";
import { Inert } from "#/platform/Inert";
import { useNativeDriver } from "#/platform/nativeDriver";
import { getWindows, type OpenWindow, onWindows, removeWindow } from "./windows";

/** Draws the app, and above it all open windows. Only what lies on top can be used. */
export function WindowLayer({ children }: PropsWithChildren) {
  const windows = [...useSyncExternalStore(onWindows, getWindows)];
  const top = windows.findLast(([, { isOpen }]) => isOpen);
  useBackKey(top?.[1]);
  return (
    <>
      <Inert isInert={top !== undefined}>
        <Blurrable isBlurred={windows.some(([, { isOpen, blurs }]) => isOpen && blurs)}>
          {children}
        </Blurrable>
      </Inert>
      {windows.map(([key, window]) => (
        <Inert key={key} isInert={key !== top?.[0]}>
          <Sliding window={window} onGone={() => removeWindow(key)} />
        </Inert>
      ))}
    </>
  );
}

/** Subscribed anew for each window, so that it comes before the back key of the screens. */
function useBackKey(top: OpenWindow | undefined) {
  const close = useRef(top?.onRequestClose);
  close.current = top?.onRequestClose;
  const isAnyOpen = top !== undefined;
  useEffect(() => {
    if (!isAnyOpen) return;
    return onBackKey(() => {
      close.current?.();
      return true;
    });
  }, [isAnyOpen]);
}

function Sliding({ window, onGone }: { window: OpenWindow; onGone: () => void }) {
  const { slides, isOpen, content } = window;
  const [offset] = useState(() => new Animated.Value(slides ? device.window.height : 0));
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
      style={[StyleSheet.absoluteFill, { transform: [{ translateY: offset }] }]}
      pointerEvents="box-none"
    >
      {content}
    </Animated.View>
  );
}
