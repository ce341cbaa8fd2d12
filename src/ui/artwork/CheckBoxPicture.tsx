/*
 * Draws a white square with a rim, or when checked a filled one with a white tick.
 */
import { Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

/** The square box of the dialogs. */
export function CheckBoxPicture({ isChecked }: { isChecked: boolean }) {
  // Half of the stroke of 2 lies outside the rect, which spans 1 to 23, so the rim ends exactly at
  // 0 and 24 and isn't cut off.
  return (
    <Drawing size={[24, 24]} strokeWidth={2}>
      <Rect
        x={1}
        y={1}
        width={22}
        height={22}
        rx={3}
        fill={isChecked ? colors.basil : colors.white}
        stroke={isChecked ? colors.basil : colors.steel}
      />
      {isChecked && <Path d="M6.5 12.5l3.75 3.75 7.25-8" stroke={colors.white} />}
    </Drawing>
  );
}
