import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

/** Heads a warning. The white rim sets it off where it stands over the edge of the card. */
export function Exclamation() {
  return (
    <Drawing size={[70, 70]}>
      <Circle cx={35} cy={35} r={35} fill={colors.white} />
      <Circle cx={35} cy={35} r={31} fill={colors.pomodoro} />
      <Path d="M31.5 19.5a3.5 3.5 0 0 1 7 0l-1.25 19a2.25 2.25 0 0 1-4.5 0z" fill={colors.white} />
      <Circle cx={35} cy={49} r={3.5} fill={colors.white} />
    </Drawing>
  );
}
