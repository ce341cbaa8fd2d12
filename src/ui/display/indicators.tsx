import { ActivityIndicator, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { LoadingAnimation } from "../artwork/LoadingAnimation";

/** Both fill their parent, with the spinner or the animation in the middle. */

export const activityIndicator = (size: "small" | "large") => (
  <View style={styles.center}>
    <ActivityIndicator size={size} color={colors.steel} />
  </View>
);

export const animationGifIndicator = (size: number) => (
  <View style={styles.center}>
    <LoadingAnimation size={size} />
  </View>
);

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: "center", justifyContent: "center" },
});
