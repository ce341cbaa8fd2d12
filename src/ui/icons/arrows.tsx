/*
 * Draws triangles, chevrons and line arrows by handing path data, a size and colours to Drawing.
 * Where a tint is accepted it is read with ||, so a missing tint and an empty string both end as
 * the same green. The other colours are fixed, except in BackArrow, which passes its colour on
 * with no fallback.
 */
import { Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { type Coloured, paint, type Tinted } from "./paint";

export function ArrowDown() {
  return <Drawing size={[9, 5]} d="M.5.5h8l-4 4z" fill="#1B282B" />;
}

export function ArrowUp() {
  return <Drawing size={[9, 5]} d="M.5 4.5h8l-4-4z" fill="#1B282B" />;
}

export function MenuDown({ tintColor }: Tinted) {
  return <Drawing size={[9, 5]} d="M0 0h9L4.5 5z" fill={tintColor || paint.green} />;
}

export function Cursor() {
  return <Drawing size={[21, 11]} d="M0 0h21L10.5 11z" fill={paint.green} />;
}

export function OrderIcon() {
  return (
    <Drawing
      size={[8, 10]}
      d="M4 1l2.75 2.75h-5.5zM4 9l2.75-2.75h-5.5z"
      fill={paint.brightGreen}
      stroke={paint.brightGreen}
    />
  );
}

export function BackArrow({ color }: Coloured) {
  return (
    <Drawing size={[21, 15]} d="M1 7.5h19M7.5 1 1 7.5 7.5 14" stroke={color} strokeWidth={2} />
  );
}

export function SmallGreenArrow() {
  return <Drawing size={[6, 11]} d="M1 1.5l4 4-4 4" stroke={paint.green} strokeWidth={2} />;
}

type SmallArrowProps = Tinted & { up?: boolean };

/**
 * Both paths share the same x values and swap y 1.75 with 5.25, so flipping the arrow does not
 * move it.
 */
export function SmallArrowIcon({ up, tintColor }: SmallArrowProps) {
  return (
    <Drawing
      size={[10, 7]}
      d={up ? "M1.5 5.25 5 1.75l3.5 3.5" : "M1.5 1.75 5 5.25l3.5-3.5"}
      stroke={tintColor || paint.green}
      strokeWidth={2}
    />
  );
}

/**
 * Its tip is at 8.9, 7.5, half way down a 15-unit box. RightArrow and CalendarRightArrow share it,
 * so an edit changes both.
 */
const chevron = "M2 .1l6.9 7.4L2 14.9.2 13.1l5.2-5.6L.2 1.9z";

type RightArrowProps = Tinted & { scale?: number };

export function RightArrow({ tintColor, scale }: RightArrowProps) {
  // The view box stays at 15, so a scale of 2 gives a 30 by 30 icon with the chevron twice as
  // large. A scale of 0 counts as 1.
  const size = 15 * (scale || 1);
  return (
    <Drawing
      size={[size, size]}
      viewBox="0 0 15 15"
      d={chevron}
      fill={tintColor || paint.green}
      stroke={tintColor || paint.green}
      strokeWidth={0.2}
    />
  );
}

/**
 * An 18-unit view box in a 15-unit icon shrinks the chevron to about 0.83 of its RightArrow size.
 */
export function CalendarRightArrow({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[15, 15]}
      viewBox="0 0 18 18"
      d={chevron}
      fill={tintColor || paint.green}
      stroke={colors.porcelain}
      strokeWidth={0.48}
    />
  );
}

export function SmallRightArrow({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[5, 9]}
      d="M1 .5l3.6 4L1 8.5.4 7.9l3.1-3.4L.4 1.1z"
      fill={tintColor || paint.green}
      stroke={colors.chalkboard}
      strokeWidth={0.5}
    />
  );
}

/** The white edge keeps it readable over a drawing. */
export function ReferralArrow() {
  // Both strokes follow this one path. The green one, 5 wide, must come after the white one, 6
  // wide, which leaves half a unit of white on either side.
  const arms = "M3 3l10.5 9L24 3";
  return (
    <Drawing size={[27, 15]}>
      <Path d={arms} stroke={colors.white} strokeWidth={6} />
      <Path d={arms} stroke={paint.brightGreen} strokeWidth={5} />
    </Drawing>
  );
}
