import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/** An order slip with a tick. */
export const OrderInPicture = () => (
  <Drawing size={[84, 90]} strokeWidth={3}>
    <Path
      d="M12 6h48v72l-8-6-8 6-8-6-8 6-8-6-8 6zM23 22h26M23 34h26M23 46h14"
      stroke={colors.chalkboard}
    />
    <Circle cx={62} cy={62} r={18} fill={colors.basil} />
    <Path d="M54 62.5l6 6 10-12" stroke={colors.white} strokeWidth={4} />
  </Drawing>
);
