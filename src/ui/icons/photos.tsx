/*
 * Draws the picture library and camera icons. Both use the same 26 by 22 box, basil colour and
 * stroke width, so they can stand side by side as a pair.
 */
import { Circle } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";

export const LibraryIcon = () => (
  <Drawing
    size={[26, 22]}
    d="M1 3a2 2 0 0 1 2-2h20a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2zM1.5 17l6.5-7 5 5 3.5-3 8 7"
    stroke={colors.basil}
    strokeWidth={1.5}
  >
    <Circle cx={18} cy={6.5} r={2} />
  </Drawing>
);

export const CameraIcon = () => (
  <Drawing
    size={[26, 22]}
    d="M1 6a2 2 0 0 1 2-2h4.5l2-3h7l2 3H23a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2z"
    stroke={colors.basil}
    strokeWidth={1.5}
  >
    <Circle cx={13} cy={12} r={4.75} />
  </Drawing>
);
