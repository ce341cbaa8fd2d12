import { useEffect, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { happen, onDevice } from "./simulator.web";

const comeBack = () => happen({ name: "appState", event: { state: "active" } });

/** Covers the app while it is in the background. Its icon leads back to it. */
export function SimulatedHomeScreen() {
  const [isShown, setIsShown] = useState(false);
  // Only "background" shows the screen; another state, "inactive" included, takes it away. The
  // listener stays while nothing is drawn.
  useEffect(() => onDevice("appState", ({ state }) => setIsShown(state === "background")), []);
  if (!isShown) return null;
  return (
    <View style={styles.screen}>
      <Pressable role="button" aria-label="Back to Kelvo" style={styles.icon} onPress={comeBack}>
        <Text style={styles.letter}>K</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#37394D",
  },
  icon: {
    width: 64,
    height: 64,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 15,
    backgroundColor: "#11813E",
  },
  letter: { fontSize: 34, fontWeight: "700", color: "#FFFFFF" },
});
