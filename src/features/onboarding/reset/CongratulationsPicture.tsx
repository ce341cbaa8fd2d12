import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/** A tick amid confetti. */
export const CongratulationsPicture = () => (
  <Drawing size={[77, 77]}>
    <Circle cx={38.5} cy={38.5} r={24} fill={colors.basil} />
    <Path d="M28 39.5l7.5 7.5L50 32" stroke={colors.white} strokeWidth={4} />
    <Path
      d="M38.5 3v6M62 12l-4 5M73 33l-6 1.5M68 58l-5-3.5M15 12l4 5M4 33l6 1.5M9 58l5-3.5M38.5 68v6"
      stroke={colors.mango}
      strokeWidth={3}
    />
    <Path
      d="M52 5l-2 5M25 5l2 5M74 46h-5M3 46h5M54 71l-3-5M23 71l3-5"
      stroke={colors.mint}
      strokeWidth={3}
    />
  </Drawing>
);
