/*
 * Draws the app in a box as large as the simulated phone. The safe area contexts get fixed values
 * from device, so nothing has to be measured first and the app's code loads as soon as
 * onDeviceScreen is called.
 */
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaFrameContext, SafeAreaInsetsContext } from "react-native-safe-area-context";
import { device } from "../device/device";
import { SimulatedHomeScreen } from "../simulator/SimulatedHomeScreen.web";
import { SimulatedKeyboard } from "../simulator/SimulatedKeyboard.web";

/**
 * Android's window height leaves out the insets, but the frame needs them: a window of 800 with
 * insets of 24 and 48 gives 872. Elsewhere the height is taken as it is.
 */
const { insets, os, window } = device;
const frame = {
  x: 0,
  y: 0,
  width: window.width,
  height: os === "android" ? window.height + insets.top + insets.bottom : window.height,
};

/** Draws the app in the size of the simulated phone. */
export function onDeviceScreen(load: () => ComponentType) {
  const App = load();
  return () => (
    <View style={styles.page}>
      <View style={[styles.screen, { width: frame.width, height: frame.height }]}>
        <SafeAreaFrameContext.Provider value={frame}>
          <SafeAreaInsetsContext.Provider value={insets}>
            <App />
          </SafeAreaInsetsContext.Provider>
        </SafeAreaFrameContext.Provider>
        <SimulatedKeyboard />
        <SimulatedHomeScreen />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "scroll", backgroundColor: "#DADDE1" },
  screen: { margin: "auto", overflow: "hidden", backgroundColor: "#FFFFFF" },
});
