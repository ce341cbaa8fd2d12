import { type PropsWithChildren, useEffect, useRef, useState, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { getFront, onFront } from "#/navigation/navigation";
import { IsCovered } from "#/navigation/useBackKey";
import { onBackKey } from "#/platform/device/backKey";
import { Blurrable } from "#/platform/views/Blurrable";
import { Inert } from "#/platform/views/Inert";
import { SlidingWindow } from "./SlidingWindow";
import { getWindows, isHere, type OpenWindow, onWindows, removeWindow } from "./windows";

/** Longer than the second tap of a double tap takes. */
const SHIELD_MS = 300;

/**
 * Draws the app, and above it the open windows of the screen in front. Only what lies on top can be used.
 */
export function WindowLayer({ children }: PropsWithChildren) {
  const windows = [...useSyncExternalStore(onWindows, getWindows)];
  useSyncExternalStore(onFront, getFront);
  const top = windows.findLast(([, window]) => isHere(window));
  useBackKey(top?.[1]);
  return (
    <>
      <Inert isInert={top !== undefined}>
        <Blurrable isBlurred={windows.some(([, window]) => window.blurs && isHere(window))}>
          <IsCovered.Provider value={top !== undefined}>{children}</IsCovered.Provider>
        </Blurrable>
      </Inert>
      {windows.map(([key, window]) => (
        <Inert key={key} isInert={key !== top?.[0]}>
          <SlidingWindow window={window} onGone={() => removeWindow(key)} />
        </Inert>
      ))}
      <Shield top={top?.[0]} />
    </>
  );
}

/** Who taps twice on a button that opens or closes a window must not hit what has come to light. */
function Shield({ top }: { top: string | undefined }) {
  const [known, setKnown] = useState(top);
  useEffect(() => {
    const timer = setTimeout(() => setKnown(top), SHIELD_MS);
    return () => clearTimeout(timer);
  }, [top]);
  return top === known ? null : <View style={StyleSheet.absoluteFill} />;
}

/** Subscribed only while a window is open, so that it comes before the navigator. */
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
