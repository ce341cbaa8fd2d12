import { type PropsWithChildren, useEffect, useState, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { getFront, getOpened, onFront } from "#/navigation/navigation";
import { IsCovered, useBackKey } from "#/navigation/useBackKey";
import { Blurrable } from "#/platform/views/Blurrable";
import { Inert } from "#/platform/views/Inert";
import { SlidingWindow } from "./SlidingWindow";
import { getWindows, isHere, onWindows, removeWindow } from "./windows";

/** Longer than the second tap of a double tap takes. */
const SHIELD_MS = 300;

/**
 * Draws the app, and above it the open windows of the screen in front. Only what lies on top can be used.
 */
export function WindowLayer({ children }: PropsWithChildren) {
  const windows = [...useSyncExternalStore(onWindows, getWindows)];
  // Whether a window shows depends on it, so each change draws them anew.
  useSyncExternalStore(onFront, getFront);
  const top = windows.findLast(([, window]) => isHere(window));
  // Subscribed only while a window is open, so that it comes before the navigator.
  useBackKey(top?.[1].onRequestClose);
  return (
    <>
      <Level isCovered={top !== undefined}>
        <Blurrable isBlurred={windows.some(([, window]) => window.blurs && isHere(window))}>
          {children}
        </Blurrable>
      </Level>
      {windows.map(([key, window]) => (
        <Level key={key} isCovered={key !== top?.[0]}>
          <SlidingWindow window={window} onGone={() => removeWindow(key)} />
        </Level>
      ))}
      <Shield top={top?.[0] ?? getOpened()} duration={SHIELD_MS * (top?.[1].blurs ? 2 : 1)} />
    </>
  );
}

/** What is covered gets neither touches nor the back key. */
const Level = ({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) => (
  <Inert isInert={isCovered}>
    <IsCovered.Provider value={isCovered}>{children}</IsCovered.Provider>
  </Inert>
);

/**
 * Who taps twice on a button that opens or closes something must not hit what has come to light. Where the app
 * goes out of focus they press again later, and could turn a wheel. In lists of choices so long a rest would
 * swallow a quick one.
 */
function Shield({ top, duration }: { top: string | undefined; duration: number }) {
  const [known, setKnown] = useState(top);
  useEffect(() => {
    const timer = setTimeout(() => setKnown(top), duration);
    return () => clearTimeout(timer);
  }, [top, duration]);
  // Phones leave out an empty view that they may collapse.
  return top === known ? null : (
    <View testID="shield" collapsable={false} style={StyleSheet.absoluteFill} />
  );
}
