import { Circle } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

/** What stands at the right end of a form field, and beside what needs an explanation. */

export function PencilPicture() {
  return (
    <Drawing
      size={[15, 18]}
      d="M1 16L2 12 10.5 3.5a1.75 1.75 0 0 1 2.5 0l.5.5a1.75 1.75 0 0 1 0 2.5L5 15zM9 5L12 8"
      stroke={colors.steel}
      strokeWidth={1.5}
    />
  );
}

/** Also the info picture of tooltips and disabled choices. */
export function AboutPicture() {
  return (
    <Drawing size={[18, 18]} d="M9 8.5v4.25" stroke={colors.steel} strokeWidth={1.5}>
      <Circle cx={9} cy={9} r={8.25} />
      <Circle cx={9} cy={5.5} r={1} fill={colors.steel} stroke="none" />
    </Drawing>
  );
}

export function EyePicture() {
  return (
    <Drawing
      size={[20, 18]}
      d="M1 9C3 5.5 6.25 3.5 10 3.5S17 5.5 19 9C17 12.5 13.75 14.5 10 14.5S3 12.5 1 9z"
      stroke={colors.chalkboard}
      strokeWidth={1.5}
    >
      <Circle cx={10} cy={9} r={2.75} />
    </Drawing>
  );
}
