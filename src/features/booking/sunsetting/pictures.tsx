/*
 * Draws the two pictures of the notice pages as vector shapes, in the colors of the app. Both
 * spread the same frame, so they have equal size and line width, and shapes that need a thicker
 * line set their own. Later shapes cover earlier ones, so the white marks must come after the
 * filled circles.
 */
import { Circle, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/**
 * The view box is half the size, so one unit of a path is drawn as two: the phone, 44 wide, comes
 * out 88 wide. The cast keeps size a pair, which would otherwise widen to a list of numbers.
 */
const frame = { size: [220, 200] as [number, number], viewBox: "0 0 110 100", strokeWidth: 2 };

/** A calendar whose last day is marked. */
export const LastDayPicture = () => (
  <Drawing {...frame} stroke={colors.chalkboard}>
    <Rect x={15} y={18} width={80} height={70} rx={5} fill={colors.businessBackgroundGreen} />
    <Path d="M15 36h80M33 10v14M77 10v14" />
    <Path d="M28 50h6M44 50h6M60 50h6M76 50h6M28 62h6M44 62h6M60 62h6M28 74h6M44 74h6" />
    <Circle cx={79} cy={68} r={13} fill={colors.basil} stroke="none" />
    <Path d="M79 61v8M79 74v.01" stroke={colors.white} strokeWidth={3} />
  </Drawing>
);

/** A phone that gets an app. */
export const NewAppPicture = () => (
  <Drawing {...frame} stroke={colors.chalkboard}>
    <Rect x={33} y={6} width={44} height={88} rx={7} fill={colors.businessBackgroundGreen} />
    <Path d="M50 13h10" />
    <Circle cx={55} cy={48} r={15} fill={colors.basil} stroke="none" />
    <Path d="M55 40v15M48.5 49l6.5 6.5 6.5-6.5" stroke={colors.white} strokeWidth={3} />
    <Path d="M20 30l6 4M14 50h7M20 70l6-4M90 30l-6 4M96 50h-7M90 70l-6-4" stroke={colors.mango} />
  </Drawing>
);
