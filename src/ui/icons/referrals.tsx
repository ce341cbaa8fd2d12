/*
 * Draws a gift, a share arrow and two small scenes for referrals. The scenes are built in layers
 * on the same pale disc, and a later element covers an earlier one, so moving an element changes
 * what is visible. Colours that belong to one scene are written in place.
 */
import { Circle, Ellipse, G, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { paint } from "./paint";

export function GiftIcon() {
  return (
    <Drawing size={[20, 18]}>
      <Path
        d="M10 5.5C8.5 2 6.5 1 5 1.5S3.75 5 10 5.5C11.5 2 13.5 1 15 1.5S16.25 5 10 5.5z"
        stroke={colors.chalkboard}
        strokeWidth={1.5}
      />
      <Path
        d="M1.5 5.5h17a1 1 0 0 1 1 1v3h-1v7a1 1 0 0 1-1 1h-15a1 1 0 0 1-1-1v-7h-1v-3a1 1 0 0 1 1-1z"
        fill={colors.chalkboard}
      />
      <Path d="M1.5 9.75h17M10 6v11.5" stroke={colors.white} strokeLinecap="square" />
    </Drawing>
  );
}

/**
 * The box outline stops at x 4 and 10 on its top edge, leaving a gap for the arrow's stem at x 7.
 */
export function ShareIcon() {
  return (
    <Drawing
      size={[14, 18]}
      d="M4 7H1.25v10h11.5V7H10M7 11.5v-10M3.75 4.5L7 1.25l3.25 3.25"
      stroke={colors.white}
      strokeWidth={1.5}
    />
  );
}

/**
 * One element used by both scenes. React elements are immutable, so sharing it is fine, and the
 * two backgrounds stay alike.
 */
const ground = <Circle cx={25} cy={25} r={25} fill="#EBF9F0" />;

/** A cook behind the counter. */
export function ProReferralIcon() {
  // Painted from back to front: hair, ears and neck, face, coat, shirt, buttons, hat. The hat
  // comes after the face to cover the forehead, and the coat ends at y 40.04, where the counter
  // begins.
  return (
    <Drawing size={[50, 50]}>
      {ground}
      <Rect x={17} y={13} width={16} height={19} rx={5} fill="#3A556A" />
      <G fill="#F6C358">
        <Circle cx={18.5} cy={21.5} r={1.75} />
        <Circle cx={31.5} cy={21.5} r={1.75} />
        <Rect x={22} y={25} width={6} height={8} />
      </G>
      <Ellipse cx={25} cy={20.5} rx={6.25} ry={7.5} fill="#FCD462" />
      <Path
        d="M13.5 40.04C13.5 34 16 30.5 21.5 29.5L25 33 28.5 29.5C34 30.5 36.5 34 36.5 40.04z"
        fill="#D5D6DB"
      />
      <Path d="M20.25 30L25 34.5 29.75 30V40.04H20.25z" fill="#E1E6E9" />
      <G fill="#64798A">
        <Circle cx={22.5} cy={35} r={1} />
        <Circle cx={22.5} cy={38} r={1} />
        <Circle cx={27.5} cy={34} r={1} />
        <Circle cx={27.5} cy={36.25} r={1} />
        <Circle cx={27.5} cy={38.5} r={1} />
      </G>
      <Path
        d="M18.5 16.5V11.8A4.25 4.25 0 0 1 19.25 4.5a6.25 6.25 0 0 1 11.5 0A4.25 4.25 0 0 1 31.5 11.8V16.5z"
        fill="#E1E6E9"
      />
      <Path d="M18.5 14h13" stroke="#64798A" strokeWidth={0.75} strokeLinecap="butt" />
      <Rect x={13.05} y={40.04} width={23.9} height={2.5} fill="#DC8744" />
    </Drawing>
  );
}

/**
 * The panel is the awning's slope and the scallop the rounded edge hanging below it.
 */
const red = { panel: "#ED7161", scallop: "#D36259" };
const yellow = { panel: "#F3D55B", scallop: "#F0C419" };

/** A shop front. */
export function CustomerReferralIcon() {
  // The wall goes first, so that the awning and the window's highlights lie over it.
  return (
    <Drawing size={[50, 50]}>
      {ground}
      <Rect x={8.12} y={12} width={33.75} height={29.4} fill="#F0785A" />
      <G fill="#B0D3F0" stroke="#B35A5B" strokeWidth={1.25}>
        <Rect x={11.5} y={22} width={13.5} height={11} />
        <Rect x={29} y={22} width={9} height={18.8} />
      </G>
      {[red, yellow, red, yellow].map(({ panel, scallop }, stripe) => {
        // Upper edges are 8.44 wide and start at the wall's left side, so four of them span its
        // 33.75 width.
        const top = 8.12 + 8.44 * stripe;
        // Lower edges are 9 wide and start at 7, so the awning flares about 1.1 past the wall on
        // both sides.
        const bottom = 7 + 9 * stripe;
        // For stripe 1 the panel runs from 16.56 to 25 at the top and from 16 to 25 at the bottom,
        // and the half circle of radius 4.5 hangs from that same 9-unit edge.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the stripes never change.
          <G key={stripe}>
            <Path d={`M${bottom} 15.5a4.5 4.5 0 0 0 9 0z`} fill={scallop} />
            <Path d={`M${top} 8.5h8.44L${bottom + 9} 15.5h-9z`} fill={panel} />
          </G>
        );
      })}
      <Rect x={30.75} y={30.5} width={1.25} height={3.15} rx={0.6} fill={colors.white} />
      <Path d="M14 28.5L18 24.5M16 30.5L21.5 25" stroke={colors.white} />
      <Path d="M13 37.5V33" stroke="#7F6E5D" />
      <Circle cx={13} cy={31.5} r={3.5} fill={paint.brightGreen} />
      <Path d="M10 36.5h6L15.25 41.4h-4.5z" fill="#CB8252" />
    </Drawing>
  );
}
