import { Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

const sketch = { size: [42, 42] as [number, number], stroke: colors.white, strokeWidth: 2 };

/** In white, for coloured banners. */
export const NoticePictures = {
  documents: () => (
    <Drawing {...sketch} d="M9 4h17l8 8v26H9zM26 4v8h8M15 18h12M15 24h8">
      <Path d="M17 31l3.5 3.5L28 27" strokeWidth={2.5} />
    </Drawing>
  ),
  tools: () => (
    <Drawing
      {...sketch}
      d="M27 5L9 23l10 10C27 25 29 15 27 5zM14 28l-9 9M31 22l7 7M35 18l3.5 3.5a3.5 3.5 0 0 1 0 5"
    />
  ),
};
