/*
 * Holds two pictures as components, a sheet with a tick and a knife, both in white.
 */
import { Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";
import { ChefKnifeIcon } from "../icons/keyed/ToolIcons";

/** In white, for coloured banners. */
export const NoticePictures = {
  // The tick is a path of its own because its line is thicker than the outline, 2.5 against 2.
  documents: () => (
    <Drawing
      size={[42, 42]}
      d="M9 4h17l8 8v26H9zM26 4v8h8M15 18h12M15 24h8"
      stroke={colors.white}
      strokeWidth={2}
    >
      <Path d="M17 31l3.5 3.5L28 27" strokeWidth={2.5} />
    </Drawing>
  ),
  tools: () => <ChefKnifeIcon fill={colors.white} opacity={1} />,
};
