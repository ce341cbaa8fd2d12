/*
 * Draws cards, cheques, a bank, a ticket and coins for the payment screens, mostly as thin
 * outlines. Colours are fixed except in DirectDepositIcon. Several shapes sit half a unit inside
 * the box so that their outline is not cut at the edge. PromoCodeIcon differs in method: it is one
 * filled path with a hole.
 */
import { Circle, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { type Coloured, paint } from "./paint";
import { star } from "./shapes";

export function CardIcon() {
  return (
    <Drawing size={[30, 22]} d="M.5 5.5h29M.5 9.5h29M4.5 16.5h4M11.5 16.5h4" stroke={paint.ink}>
      <Rect x={0.5} y={0.5} width={29} height={21} rx={2.2} />
    </Drawing>
  );
}

type DirectDepositProps = Coloured & { width?: number; height?: number };

/**
 * Width and height fall back separately, and 0 counts as missing: a width of 58 alone gives a size
 * of 58 by 28.
 */
export function DirectDepositIcon({ color, width, height }: DirectDepositProps) {
  return (
    <Drawing
      size={[width || 29, height || 28]}
      d="M14.5.75L27.5 8v2.5h-26V8zM4.5 10.5v12M8 10.5v12M12.75 10.5v12M16.25 10.5v12M21 10.5v12M24.5 10.5v12M2.5 22.5h24M.5 26.5h28"
      stroke={color || paint.ink}
      strokeOpacity={0.82}
    >
      <Circle cx={14.5} cy={6.25} r={1.5} />
    </Drawing>
  );
}

/**
 * The sheet's top edge is left open between x 13.5 and 24, where the pen passes through. The
 * outline must stay unclosed.
 */
export function CheckInfoIcon() {
  return (
    <Drawing
      size={[30, 27]}
      d="M13.5 9.5H2.5a2 2 0 0 0-2 2v13a2 2 0 0 0 2 2h25a2 2 0 0 0 2-2v-13a2 2 0 0 0-2-2h-3.5M5 21.5h10M13.5 16.5l1-4L25.75 1.25a1.8 1.8 0 0 1 2.5 0l.5 .5a1.8 1.8 0 0 1 0 2.5L17.5 15.5z"
      stroke={colors.blackTitle}
    />
  );
}

/**
 * The stripe runs from one side of the card to the other. Its butt caps matter: round ones on a
 * 2.5-wide line would reach 1.25 past either end.
 */
export function CreditCardIcon() {
  return (
    <Drawing size={[23, 15]} stroke={colors.smoke}>
      <Rect x={0.5} y={0.5} width={22} height={14} rx={2} />
      <Path d="M.5 4.75h22" strokeWidth={2.5} strokeLinecap="butt" />
      <Path d="M3.5 9.5h5M3.5 11.5h3" />
      <Rect x={16} y={9} width={3.5} height={2.5} fill={colors.smoke} />
    </Drawing>
  );
}

/**
 * The outline starts at x 12.5 on the top edge and ends at y 6 on the right side, leaving that
 * corner free for the pen.
 */
export function CheckMoneyIcon() {
  return (
    <Drawing
      size={[23, 16]}
      d="M12.5 3.5H2a1.5 1.5 0 0 0-1.5 1.5v9A1.5 1.5 0 0 0 2 15.5h19a1.5 1.5 0 0 0 1.5-1.5V6M4 7.5h6M4 11.5h5M12.5 11.5l.75-3L20.5 1.25a1.25 1.25 0 0 1 1.75 1.75L15 10.75z"
      stroke={colors.smoke}
    />
  );
}

export function BankIcon() {
  return (
    <Drawing
      size={[20, 20]}
      d="M10 5V.75h3.5v2H10M10 5l8 3.5v2H2v-2zM3.5 10.5v5.5M6.75 10.5v5.5M10 10.5v5.5M13.25 10.5v5.5M16.5 10.5v5.5M2 16.25h16M.5 19h19"
      stroke={colors.smoke}
    />
  );
}

export function PromoCodeIcon() {
  // The arcs at both sides turn inwards and bite a notch of radius 2 between y 6 and 10.
  const ticket =
    "M2 1h16a2 2 0 0 1 2 2v3a2 2 0 0 0 0 4v3a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2v-3a2 2 0 0 0 0-4V3a2 2 0 0 1 2-2z";
  // Ticket and star are joined into one path, so the even-odd rule cuts the star out. As two
  // elements they would merge into one green shape.
  return (
    <Drawing
      size={[20, 16]}
      d={ticket + star(10, 8.4, 4.5)}
      fill={paint.green}
      fillRule="evenodd"
    />
  );
}

export function RateIcon() {
  return (
    <Drawing
      size={[16, 16]}
      d="M10 5.9C9.7 5.2 9 4.8 8 4.8c-1.2 0-2 .6-2 1.5 0 2.2 4.1 1.1 4.1 3.4 0 1-.9 1.6-2.1 1.6-1.1 0-1.9-.5-2.2-1.3M8 3.6v1.2M8 11.3v1.2"
      stroke={colors.steel}
    >
      <Circle cx={8} cy={8} r={7.5} />
    </Drawing>
  );
}

export function EarningsIcon() {
  return (
    <Drawing size={[16, 16]} d="M3 6.5v4M13 6.5v4" stroke={colors.steel}>
      <Rect x={0.5} y={3} width={15} height={11} rx={1.5} />
      <Circle cx={8} cy={8.5} r={2.25} />
    </Drawing>
  );
}
