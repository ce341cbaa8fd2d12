import { View } from "react-native";
import { Palette } from "./Palette";

export const Divider = () => (
  <View style={{ alignSelf: "stretch", height: 0.5, backgroundColor: Palette.Smoke }} />
);
