/*
 * Maps equipment codes to line or silhouette drawings of the tools. The table's value type
 * includes undefined, so a caller has to handle a code without an entry before rendering.
 * Components taken from the table are typed as needing no props; ChefKnifeIcon also accepts
 * SvgProps when used directly. In the turned drawings the group's rotate acts first and translate
 * then moves the handle's end to its place in the box.
 */
import type { ComponentType } from "react";
import { Circle, G, Path, Rect, type SvgProps } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../Drawing";

/** The tools a worker may own, by equipment code. The codes are data: new ones have no drawing. */
export const ToolIcons: Record<string, ComponentType | undefined> = {
  CHEFS_KNIFE: ChefKnifeIcon,
  PARING_KNIFE: ParingKnifeIcon,
  PEELER: PeelerKnifeIcon,
  NON_SKID_SHOES: NonslipShoesIcon,
  WINE_KEY: WineKeyIcon,
  OYSTER_KNIFE: OysterKnifeIcon,
  HAIR_RESTRAINT: HairnetIcon,
};

// Knives and the like are drawn lying, from the handle's end at 0, 0, and then turned.

export function ChefKnifeIcon(look: SvgProps) {
  // The look is spread last, so a caller can replace the dark fill or the 0.4 opacity. The turn
  // lifts the blade's tip from 60.5, 0.5 to about 41, 1, just inside the 46 by 54 box, so a longer
  // blade would need a larger box.
  return (
    <Drawing size={[46, 54]} fill="#1D1D1D" fillRule="evenodd" opacity={0.4} {...look}>
      <G transform="translate(4 49) rotate(-53)">
        <Path d="M2.5-3H20.5v6.5H3.5C1.5 3.5 0 2.5 0 .5S1-3 2.5-3zM5 .25a1.25 1.25 0 0 0 2.5 0 1.25 1.25 0 0 0-2.5 0zM13 .25a1.25 1.25 0 0 0 2.5 0 1.25 1.25 0 0 0-2.5 0z" />
        <Path d="M22-3.25h2.5V4H22z" />
        <Path d="M26-3.25H46C53-3.25 57.5-2 60.5.5 54 6.5 44 9.5 33 9.5H26z" />
      </G>
    </Drawing>
  );
}

function ParingKnifeIcon() {
  return (
    <Drawing size={[50, 53]} stroke={colors.grey85}>
      <G transform="translate(6 47) rotate(-48)">
        <Path d="M3-3.5H24L27-3V3L24 3.5H3a3 3 0 0 1-3-3v-1a3 3 0 0 1 3-3z" />
        <Path d="M27-3H44C50-3 55-1 58.5 2.25 54 3 50 3 46 3H27z" />
        <Circle cx={12} cy={0} r={1.25} />
      </G>
    </Drawing>
  );
}

/**
 * The blade's outer and inner halves run the same way round, so it is the even-odd rule that opens
 * the inner one and leaves a frame.
 */
function PeelerKnifeIcon() {
  return (
    <Drawing size={[46, 46]} fill="#22292A" fillRule="evenodd" opacity={0.4}>
      <G transform="translate(3.75 42.25) rotate(-45)">
        <Path d="M3-3L34-2V2L3 3a3 3 0 0 1 0-6zM2 0a1.5 1.5 0 0 0 3 0 1.5 1.5 0 0 0-3 0z" />
        <Path d="M47-11.5a11.5 11.5 0 0 0 0 23zM44.25-7a7 7 0 0 0 0 14z" />
      </G>
    </Drawing>
  );
}

/**
 * Painted from back to front. The blade's outline is left open at x 28, where the white guard
 * closes it, and the guard in turn covers the end of the handle.
 */
function OysterKnifeIcon() {
  return (
    <Drawing size={[44, 47]} stroke="#B2B5B6" strokeWidth={1.5}>
      <G transform="translate(6 41) rotate(-47)">
        <Path d="M28-3.5H42C46-3.5 49.5-2 51.5 0 49.5 2 46 3.5 42 3.5H28" />
        <Path
          d="M4-5C10-6.5 18-6 25-4V4C18 6 10 6.5 4 5 1.5 4.5 0 2.5 0 0S1.5-4.5 4-5z"
          fill={colors.white}
        />
        <Path
          d="M25-8.5C28.5-8 28.5 8 25 8.5 23 9 22.5 8 23 6.5 24 2.5 24-2.5 23-6.5 22.5-8 23-9 25-8.5z"
          fill={colors.white}
        />
        <Circle cx={8} cy={0} r={1.25} />
        <Circle cx={16} cy={0} r={1.25} />
      </G>
    </Drawing>
  );
}

/**
 * The group's white fill lets the body hide what lies behind it. The spiral must set its fill to
 * none, or its open curve would be filled as an area. Its turns end 4 units apart, from x 39 to
 * 19.
 */
function WineKeyIcon() {
  return (
    <Drawing size={[56, 53]} stroke="#979797" strokeWidth={1.08}>
      <G transform="translate(8 45) rotate(-43)" fill={colors.white}>
        <Path d="M54-3L30-14.5 29-12 32-10.5 31-8 52 1z" />
        <Path d="M4-3.5C20-5 38-5 54-3.5a3.5 3.5 0 0 1 0 7C38 3 20 3 4 3.5a3.5 3.5 0 0 1 0-7z" />
        <Path
          d="M44 4.5V8C42 5.5 40 5.5 39 8S36 10.5 35 8 32 5.5 31 8 28 10.5 27 8 24 5.5 23 8 20 10.5 19 8L12 7.5"
          fill="none"
        />
        <Circle cx={4} cy={0} r={1.5} strokeWidth={1} />
        <Circle cx={44} cy={0} r={1.25} strokeWidth={0.81} />
        <Circle cx={53.5} cy={0} r={1.25} strokeWidth={0.81} />
      </G>
    </Drawing>
  );
}

function NonslipShoesIcon() {
  // The x and y of the sole's grip dots, in three rising rows, the middle one shifted by 2 units.
  // The pair also serves as the React key below, so no pair may appear twice.
  const holes = [
    [17, 12.5],
    [21, 11.5],
    [25, 10.5],
    [29, 9],
    [33, 7.5],
    [15, 15],
    [19, 14.25],
    [23, 13.5],
    [27, 12.25],
    [31, 11],
    [35, 9.75],
    [17, 17],
    [21, 16.5],
    [25, 15.75],
    [29, 14.75],
    [33, 13.5],
    [37, 12.25],
  ];
  // The dots switch off the inherited stroke; with its width of 1.5 their radius would grow from
  // 0.5 to 1.25.
  return (
    <Drawing
      size={[70, 25]}
      d="M3 19C1 13 6 10.5 14 9 23 7.5 30 5 35 1.5 38 4 42 5 48 5 54 5 60 4 65 1.5 68 7 68.5 13 67.5 19z"
      stroke="#2F302E"
      strokeWidth={1.5}
      opacity={0.4}
    >
      <Path d="M2 19H68.5V23.5H48L46 22H5A3 3 0 0 1 2 19z" fill="#2F302E" />
      {holes.map(([x, y]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={0.5} fill="#2F302E" stroke="none" />
      ))}
    </Drawing>
  );
}

/**
 * Order matters here: the white cap goes over the head, the brim over the cap's lower edge, and
 * the knot last. The eyes drop the inherited stroke to keep their size.
 */
function HairnetIcon() {
  return (
    <Drawing size={[55, 58]} stroke="#000000" strokeWidth={1.5} opacity={0.4}>
      <Path d="M11 27v10a16.5 16.5 0 0 0 33 0V27M20.5 43a8 8 0 0 0 14 0" />
      <Circle cx={21} cy={35} r={1.5} fill="#000000" stroke="none" />
      <Circle cx={34} cy={35} r={1.5} fill="#000000" stroke="none" />
      <Path d="M9 22C9 10 16 3 27.5 3S46 10 46 22z" fill={colors.white} />
      <Path
        d="M4 27.5C4 23 9 21.5 27.5 21.5S51 23 51 27.5C45 25.5 37 25 27.5 25S10 25.5 4 27.5z"
        fill={colors.white}
      />
      <Rect x={23.5} y={15} width={8} height={6.5} rx={1.5} fill={colors.white} />
    </Drawing>
  );
}
