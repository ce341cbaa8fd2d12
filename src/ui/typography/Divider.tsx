import { View } from "react-native";
import { colors } from "#/domain/constants/colors";

export const Divider = () => (
  // A browser leaves out a box that is half a point high, but no border.
  <View style={{ alignSelf: "stretch", borderTopWidth: 0.5, borderTopColor: colors.smoke }} />
);
