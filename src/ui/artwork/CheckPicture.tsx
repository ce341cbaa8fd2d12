/*
 * Draws either an empty ring or a filled disc with a tick, both 30 wide, so a change of state
 * doesn't move the layout.
 */
import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

/** The round box. */
export function CheckPicture({ isChecked = true }: { isChecked?: boolean }) {
  // Without the property the picture is the ticked one.
  if (!isChecked) {
    return (
      <Drawing size={[30, 30]}>
        <Circle cx={15} cy={15} r={14.5} stroke={colors.silver} />
      </Drawing>
    );
  }
  return (
    <Drawing size={[30, 30]}>
      <Circle cx={15} cy={15} r={15} fill={colors.basil} />
      <Path d="M8.5 15.5l4.5 4.5 8.5-9.5" stroke={colors.white} strokeWidth={2.5} />
    </Drawing>
  );
}
