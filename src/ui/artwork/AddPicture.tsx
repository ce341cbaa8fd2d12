import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

/** The counterpart of `CheckPicture`, where a press adds something to a choice. */
export const AddPicture = () => (
  <Drawing size={[30, 30]} stroke={colors.basil} strokeWidth={1.5}>
    <Circle cx={15} cy={15} r={14} />
    <Path d="M15 9v12M9 15h12" />
  </Drawing>
);
