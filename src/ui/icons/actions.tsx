/*
 * Draws small icons as vector paths on `Drawing`, which supplies the canvas, round line ends and
 * no fill unless an icon sets its own. Coordinates are in points of that canvas, so a size and its
 * path belong together. The round buttons share one face and differ in colour and glyph, and the
 * two small chat icons share one scaled bubble. Later shapes cover earlier ones, so their order
 * matters.
 */
import { Circle, Path, type SvgProps } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { type Coloured, paint, type Tinted } from "./paint";
import { bubble, pencil } from "./shapes";

/**
 * `glyph` is the rest of a path that begins at `centre`, so it has to use relative commands to
 * move along with it.
 */
type FaceProps = { size: [number, number]; centre: [number, number]; color: string; glyph: string };

/** A round button with a white glyph and a pale shadow under its lower edge. */
function ButtonFace({ size, centre: [x, y], color, glyph }: FaceProps) {
  // The shadow comes first so that the button covers all but its lower edge. It reaches 13 below
  // the centre: with a centre at 11.82 that is 24.82, just inside a height of 25. Butt ends keep
  // the glyph at its exact length, where round ones would add half a stroke width at each end.
  return (
    <Drawing size={size}>
      <Circle cx={x} cy={y + 2} r={11} fill="#F5F6FA" />
      <Circle cx={x} cy={y} r={11} fill={color} />
      <Path d={`M${x} ${y}${glyph}`} stroke={colors.white} strokeLinecap="butt" />
    </Drawing>
  );
}

type StepProps = { disabled?: boolean };

/**
 * Only the colour changes here; whether a press does anything is up to whoever shows the icon.
 */
const stepColor = ({ disabled }: StepProps) => (disabled ? "#91919A" : paint.green);

export function AddIcon(props: StepProps) {
  return (
    <ButtonFace
      size={[23, 25]}
      centre={[11.5, 11.36]}
      color={stepColor(props)}
      glyph="m-5.5 0h11m-5.5-5.5v11"
    />
  );
}

export function SubtractIcon(props: StepProps) {
  return (
    <ButtonFace size={[22, 25]} centre={[11, 11.82]} color={stepColor(props)} glyph="m-5.5 0h11" />
  );
}

/**
 * Each diagonal runs 7.78 across and down, which makes it about 11 long, like the bars of the plus
 * and the minus.
 */
export function DeleteIcon() {
  return (
    <ButtonFace
      size={[23, 25]}
      centre={[11.48, 11.75]}
      color="#E33A45"
      glyph="m-3.89-3.89l7.78 7.78m0-7.78l-7.78 7.78"
    />
  );
}

/**
 * The round end of the handle closes the gap to the ring: it starts about 8.5 from the centre and
 * reaches back 1.75, while the ring ends at 8.
 */
export function SearchIcon() {
  return (
    <Drawing size={[24, 24]} stroke={colors.brandGrey} strokeWidth={2}>
      <Circle cx={10} cy={10} r={7} />
      <Path d="M16 16l5 5" strokeWidth={3.5} />
    </Drawing>
  );
}

export function NewSearchIcon() {
  return (
    <Drawing size={[14, 15]} stroke={colors.smoke} strokeWidth={2}>
      <Circle cx={6} cy={6.5} r={4.75} />
      <Path d="M9.75 10.25l3 3" strokeWidth={2.5} />
    </Drawing>
  );
}

export function SmallSearchIcon() {
  return (
    <Drawing size={[15, 15]} stroke="#7B7B81" strokeWidth={1.5}>
      <Circle cx={6.25} cy={6.25} r={5.25} />
      <Path d="M10.25 10.25l3.75 3.75" />
    </Drawing>
  );
}

export function SortMenuIcon() {
  return <Drawing size={[20, 14]} d="M1 2h18M1 7h18M1 12h18" stroke={paint.ink} strokeWidth={2} />;
}

/**
 * The bars are inset by 1.6, half their width, so that their round ends just touch the edges of
 * the canvas. Another stroke width needs another inset.
 */
export function SmallMenuIcon({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[20, 19]}
      d="M1.6 1.6h16.8M1.6 9.5h16.8M1.6 17.4h16.8"
      stroke={tintColor || "#1B272A"}
      strokeWidth={3.2}
    />
  );
}

/**
 * The bars get shorter downwards but all end at x = 28.
 */
export function MenuIcon({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[38, 38]}
      d="M10 13h18M15 19h13M20 25h8"
      stroke={tintColor || colors.white}
      strokeWidth={2}
    />
  );
}

/**
 * Four thick lines through the centre stick out of the disc as eight teeth. The white hole has to
 * come last, because it covers the place where they cross.
 */
export function SettingsIcon() {
  return (
    <Drawing size={[25, 25]} stroke={paint.ink}>
      <Circle cx={12.5} cy={12.5} r={8.5} fill={paint.ink} />
      <Path
        d="M12.5 2.5v20M2.5 12.5h20M5.43 5.43l14.14 14.14M19.57 5.43L5.43 19.57"
        strokeWidth={4}
      />
      <Circle cx={12.5} cy={12.5} r={3.5} fill={colors.white} stroke={colors.white} />
    </Drawing>
  );
}

/**
 * The lines leave gaps exactly as wide as the knobs, since nothing is filled to hide them: the top
 * knob spans 4 to 9, where its line stops and goes on.
 */
export function AdjustmentIcon({ color }: Coloured) {
  return (
    <Drawing
      size={[21, 21]}
      d="M1 3.5h3M9 3.5h11M1 10.5h10M16 10.5h4M1 17.5h3M9 17.5h11"
      stroke={color}
    >
      <Circle cx={6.5} cy={3.5} r={2.5} />
      <Circle cx={13.5} cy={10.5} r={2.5} />
      <Circle cx={6.5} cy={17.5} r={2.5} />
    </Drawing>
  );
}

/**
 * The shape is drawn for a square of 20, so on this narrower canvas it shrinks to 0.95 of its
 * size.
 */
export function WriteIcon({ tintColor }: Tinted) {
  return <Drawing size={[19, 20]} viewBox="0 0 20 20" d={pencil} fill={tintColor || "#272727"} />;
}

/** Fills the upper left of its canvas only, where the message field expects it. */
export function ChatPencilIcon({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[19, 20]}
      d="M6.5 2.5H2A1.25 1.25 0 0 0 .75 3.75v8A1.25 1.25 0 0 0 2 13h8a1.25 1.25 0 0 0 1.25-1.25V7.5M5 9l.5-2.5L10.75 1.25a1.2 1.2 0 0 1 1.75 0l.25.25a1.2 1.2 0 0 1 0 1.75L7.5 8.5z"
      stroke={tintColor || "#272727"}
    />
  );
}

/** The bubble of the Inbox tab at half its size. */
const smallBubble = (width: number) => (
  <Path d={bubble} transform="translate(1.25 1.25) scale(0.5)" strokeWidth={2 * width} />
);

export function ChatIconSmall({ color }: Coloured) {
  return (
    <Drawing size={[16, 15]} stroke={color}>
      {smallBubble(1)}
    </Drawing>
  );
}

/**
 * At half scale the doubled stroke comes out as given, here 1.2 points. The caller's props come
 * last and can replace the colour.
 */
export function ConnectionsInboxIcon(props: SvgProps) {
  return (
    <Drawing size={[16, 15]} stroke={colors.smoke} {...props}>
      {smallBubble(1.2)}
    </Drawing>
  );
}
