/*
 * Draws one large figure in the middle, joined to four smaller ones by dotted lines. The lines
 * come before the people, so the white discs cover their ends.
 */
import { Circle, G, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/**
 * `fill` is also the React key, so no two people may share a colour. The positions are repeated in
 * the path of the lines: moving the person at 75, 95 means changing the line to that point too.
 */
const people = [
  { x: 187, y: 150, size: 1.6, fill: colors.basil },
  { x: 75, y: 95, size: 1, fill: "#F5A623" },
  { x: 300, y: 90, size: 1, fill: "#4A90E2" },
  { x: 90, y: 235, size: 0.9, fill: "#E53D48" },
  { x: 290, y: 232, size: 0.9, fill: "#37394D" },
];

/** Friends around somebody who brings them together. */
export const InvitePicture = () => (
  <Drawing size={[375, 315]} width="100%" viewBox="0 0 375 315" aria-hidden>
    <Circle cx={187} cy={157} r={140} fill="#EBF9F0" />
    <Path
      d="M187 150L75 95M187 150L300 90M187 150L90 235M187 150L290 232"
      stroke={colors.mint}
      strokeWidth={4}
      strokeDasharray="2 10"
    />
    {people.map(({ x, y, size, fill }) => (
      <G key={fill} transform={`translate(${x} ${y}) scale(${size})`}>
        <Circle r={34} fill={colors.white} stroke={colors.mint} strokeWidth={3} />
        <Circle cy={-8} r={11} fill={fill} />
        <Path d="M-20 24a20 18 0 0 1 40 0a33 33 0 0 1-40 0z" fill={fill} />
      </G>
    ))}
  </Drawing>
);
