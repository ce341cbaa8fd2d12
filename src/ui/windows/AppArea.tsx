import { type PropsWithChildren, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { clipped } from "#/platform/views/scrolling";
import { useKeyboardHeight } from "#/state/keyboardHeight";
import { type BarGround, SetBarGround } from "./DarkBars";
import { WindowLayer } from "./WindowLayer";

const { os } = device;

/**
 * The part of the screen that the app draws on. Android draws apps under its bars and under the
 * keyboard, so there the area ends at both. On iOS each screen keeps clear of them by itself.
 */
export function AppArea({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const [ground, setGround] = useState<BarGround | null>(null);
  const room = os === "android" && {
    marginTop: insets.top,
    marginBottom: insets.bottom + keyboardHeight,
  };
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      {room && ground ? (
        <>
          <View style={[styles.bar, { top: 0, height: insets.top, backgroundColor: ground.top }]} />
          <View
            style={[
              styles.bar,
              { bottom: 0, height: insets.bottom, backgroundColor: ground.bottom },
            ]}
          />
        </>
      ) : null}
      <View style={[styles.area, room]}>
        <SetBarGround.Provider value={os === "android" ? setGround : ignore}>
          <WindowLayer>{children}</WindowLayer>
        </SetBarGround.Provider>
      </View>
    </View>
  );
}

/** An iPhone has no ground behind its bars, and needn't draw everything again for it. */
const ignore = () => {};

/** What a window has to leave free at its ends. */
export function useRoom() {
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  if (os === "android") return { paddingTop: 0, paddingBottom: 0 };
  return { paddingTop: insets.top, paddingBottom: Math.max(insets.bottom, keyboardHeight) };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: { position: "absolute", left: 0, right: 0 },
  area: { flex: 1, ...clipped },
});
