import { View } from "react-native";
import { Palette } from "./Palette";

export const Divider = () => (
  // A browser leaves out a box that is half a point high, but no border.
  <View style={{ alignSelf: "stretch", borderTopWidth: 0.5, borderTopColor: Palette.Smoke }} />
);
