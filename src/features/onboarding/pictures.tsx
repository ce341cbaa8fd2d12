import { Circle, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/** A restaurant in which somebody has worked. */
export const WorkplacePicture = () => (
  <Drawing size={[180, 130]} aria-hidden>
    <Rect x={24} y={46} width={132} height={74} rx={3} fill="#EBF9F0" />
    <Path d="M16 46l12-26h124l12 26z" fill={colors.basil} />
    <Path
      d="M16 46a12.33 12.33 0 0 0 24.66 0a12.33 12.33 0 0 0 24.66 0a12.33 12.33 0 0 0 24.66 0a12.33 12.33 0 0 0 24.66 0a12.33 12.33 0 0 0 24.66 0a12.33 12.33 0 0 0 24.7 0z"
      fill={colors.mint}
    />
    <Rect x={38} y={70} width={48} height={32} rx={2} fill={colors.white} />
    <Rect x={104} y={68} width={32} height={52} rx={2} fill={colors.mango} />
    <Circle cx={130} cy={95} r={2} fill={colors.white} />
    <Path d="M48 96a14 12 0 0 1 28 0zM62 84v-3" fill={colors.basil} stroke={colors.basil} />
    <Path d="M8 120h164" stroke={colors.basil} strokeWidth={2} />
  </Drawing>
);

/** Between the worker and the people they may know. */
export const Connector = () => (
  <Drawing
    size={[30, 10]}
    d="M2 5h26"
    stroke={colors.mint}
    strokeWidth={2}
    strokeDasharray="3 5"
    aria-hidden
  />
);
