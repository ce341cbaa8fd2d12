import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";

// An iPhone may leave out a border that is as high as its view.
export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    alignSelf: "stretch",
    height: StyleSheet.hairlineWidth,
    // It takes no room: a long list overlooks that its last row grew by a pixel, and the next row would hide it.
    marginTop: -StyleSheet.hairlineWidth,
    backgroundColor: colors.smoke,
  },
});
