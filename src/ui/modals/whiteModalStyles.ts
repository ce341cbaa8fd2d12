import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isPhoneX } from "#/domain/constants/sizes";

/** For white sheets that bring their own content, inside a `Window` that slides. */
export const whiteModalStyles = StyleSheet.create({
  container: { flex: 1, justifyContent: "flex-end" },
  content: { backgroundColor: colors.white, paddingTop: 55, paddingBottom: isPhoneX ? 40 : 20 },
  closeButtonContainer: {
    position: "absolute",
    top: 10,
    left: 10,
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
  },
  closeIcon: { width: 16, height: 16 },
});
