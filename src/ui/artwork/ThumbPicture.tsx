/*
 * Draws a thumb in a circle, up or down, from one pair of paths. When active, the circle takes the
 * colour of its direction and the hand turns white; otherwise the hand is a mere outline.
 */
import { Circle, G, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

type Props = { isUp: boolean; isActive: boolean; size?: number };

/** YES and NO of the reviews. The chosen one is coloured. */
export function ThumbPicture({ isUp, isActive, size = 60 }: Props) {
  const color = isUp ? colors.basil : colors.pomodoro;
  // The view box stays at 60, so `size` scales everything. For the thumb down, y becomes 60 - y:
  // the cuff from 27 to 43 lands at 33 to 17.
  return (
    <Drawing size={[size, size]} viewBox="0 0 60 60" strokeWidth={2}>
      <Circle
        cx={30}
        cy={30}
        r={29}
        fill={isActive ? color : colors.white}
        stroke={isActive ? color : colors.silver}
      />
      <G
        transform={isUp ? "translate(0 0)" : "translate(0 60) scale(1 -1)"}
        fill={isActive ? colors.white : "none"}
        stroke={isActive ? colors.white : colors.steel}
      >
        <Path d="M16 27H20.5V43H16z" />
        <Path d="M25 27L30.5 15.5C33 15.5 34.5 17.25 34.5 19.5V25.5H42A3 3 0 0 1 45 29L43 40.5A3 3 0 0 1 40 43H27L25 42z" />
      </G>
    </Drawing>
  );
}
