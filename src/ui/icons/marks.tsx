/*
 * Draws ticks, selection states, close crosses and warning signs. Icons that stand for two states
 * of one control share a size, so switching between them does not shift the layout. Layered icons
 * depend on the order of their children, since a later shape is painted over an earlier one. The
 * two close icons take their colour under different names, color and tintColor, and fall back to
 * different darks when it is missing or empty.
 */
import { Circle, Path, Rect, type SvgProps } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { type Coloured, paint, type Tinted } from "./paint";
import { tick } from "./shapes";

export function CheckMark() {
  return <Drawing size={[14, 11]} d={tick} stroke={paint.green} strokeWidth={2} />;
}

export function GigAcceptedCheckIcon() {
  return (
    <Drawing size={[12, 11]} d="M1.25 5.75l3 3.25 6.5-7" stroke={colors.white} strokeWidth={2} />
  );
}

/**
 * The plate is 18.46 high in a box of 19, so the offset of 0.27 centres it.
 */
export function SmallGreenCheckIcon() {
  return (
    <Drawing size={[20, 19]}>
      <Rect y={0.27} width={20} height={18.46} rx={3} fill={paint.green} />
      <Path d="M5.5 9.75l3.25 3.25 6-6.5" stroke={colors.white} strokeWidth={2} />
    </Drawing>
  );
}

export function SelectedIcon() {
  return (
    <Drawing size={[22, 22]}>
      <Circle cx={11} cy={11} r={11} fill={paint.green} />
      <Path d="M6.25 11.25l3.25 3.25 6.25-6.75" stroke={colors.white} strokeWidth={2} />
    </Drawing>
  );
}

/**
 * Same 22-unit box as SelectedIcon. The radius is 10.5 instead of 11 to leave room for the outline
 * at the edge.
 */
export function UnselectedIcon() {
  return (
    <Drawing size={[22, 22]}>
      <Circle cx={11} cy={11} r={10.5} stroke="#C1C1C1" />
    </Drawing>
  );
}

export function RectCheckIcon() {
  return (
    <Drawing size={[21, 21]}>
      <Rect x={0.5} y={0.5} width={20} height={20} rx={3} fill={paint.green} />
      <Path d="M5.75 10.75l3.25 3.25 6.25-6.75" stroke={colors.white} strokeWidth={2} />
    </Drawing>
  );
}

/**
 * The inner frame's stroke is 2 wide around an edge at 1.5, so it covers 0.5 to 2.5 and ends flush
 * with the white plate, which matches the plate of RectCheckIcon.
 */
export function RectUncheckIcon() {
  return (
    <Drawing size={[21, 21]}>
      <Rect x={0.5} y={0.5} width={20} height={20} rx={3} fill={colors.white} />
      <Rect x={1.5} y={1.5} width={18} height={18} rx={3} stroke="#DEE1EB" strokeWidth={2} />
    </Drawing>
  );
}

/**
 * A missing value counts as off and shows the plus. The low opacity sits on the circle alone, so
 * the plus stays at full strength. The circle also sets its own width of 1, as it would otherwise
 * inherit 3.
 */
export function CheckIcon({ on }: { on?: boolean }) {
  const green = "#4EAF1B";
  return (
    <Drawing size={[34, 34]} strokeWidth={3}>
      {on ? (
        <>
          <Circle cx={17} cy={17} r={15} fill={green} />
          <Path d="M10.5 17.5l4.5 4.5 8.5-9.5" stroke={colors.white} />
        </>
      ) : (
        <>
          <Circle
            cx={17}
            cy={17}
            r={15}
            fill={colors.white}
            stroke={green}
            strokeWidth={1}
            opacity={0.315840127}
          />
          <Path d="M17 11v12M11 17h12" stroke={green} strokeLinecap="square" />
        </>
      )}
    </Drawing>
  );
}

export function BigCloseIcon({ color }: Coloured) {
  return (
    <Drawing
      size={[16, 16]}
      d="M1.5 1.5l13 13M14.5 1.5l-13 13"
      stroke={color || "rgba(0, 0, 0, 0.5)"}
      strokeWidth={2}
      strokeLinecap="square"
    />
  );
}

export function SmallCloseIcon({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[7.79, 7.73]}
      d="M1 1l5.8 5.75M6.8 1L1 6.75"
      stroke={tintColor || "#272727"}
      strokeWidth={1.5}
    />
  );
}

/**
 * The stem runs from x 14.25 for 1.6 units, so its middle is 15.05, the centre of the dot. Move
 * them together.
 */
export function InfoIcon() {
  return (
    <Drawing size={[30, 30]}>
      <Circle cx={15} cy={15} r={15} fill="#DC2538" />
      <Rect x={14.25} y={7.03} width={1.6} height={13.05} rx={0.8} fill={colors.white} />
      <Circle cx={15.05} cy={22} r={1} fill={colors.white} />
    </Drawing>
  );
}

/**
 * The mark's stroke has the disc's colour, so it trims a quarter unit from the white shapes'
 * edges. The disc has no stroke, as it already fills the box.
 */
export function GigConfirmImportantIcon() {
  return (
    <Drawing size={[18, 18]} fill={colors.white} stroke={colors.mango} strokeWidth={0.5}>
      <Circle cx={9} cy={9} r={9} fill={colors.mango} stroke="none" />
      <Path d="M7.5 4.5a1.5 1.5 0 0 1 3 0l-.6 7.14a.9.9 0 0 1-1.8 0z" />
      <Circle cx={9} cy={13.98} r={0.95} />
    </Drawing>
  );
}

/**
 * The exclamation mark is a hole cut by the even-odd rule, so the background shows through it.
 * Caller's props come last and can replace the mango fill.
 */
export function WarningInfoIcon(props: SvgProps) {
  return (
    <Drawing
      size={[24, 21]}
      d="M10.27 1.5a2 2 0 0 1 3.46 0l9.5 16.5a2 2 0 0 1-1.73 3h-19a2 2 0 0 1-1.73-3zM10.9 7.25l.3 6.25h1.6l.3-6.25zM10.8 16.5a1.2 1.2 0 0 0 2.4 0 1.2 1.2 0 0 0-2.4 0z"
      fill={colors.mango}
      fillRule="evenodd"
      {...props}
    />
  );
}

/**
 * The white ring is 1.9 wide and the dark one over it 1.3, which leaves 0.3 of white on either
 * side. The shapes set their own strokes, so a stroke given in props does not recolour them.
 */
export function ChatAbuseReportIcon(props: SvgProps) {
  return (
    <Drawing size={[22, 22]} {...props}>
      <Circle cx={11} cy={11} r={9.2} stroke={colors.white} strokeWidth={1.9} />
      <Circle cx={11} cy={11} r={9.2} stroke={colors.chalkboard} strokeWidth={1.3} />
      <Path d="M11 6.5v5.5" stroke={colors.chalkboard} strokeWidth={1.6} />
      <Circle cx={11} cy={15} r={1} fill={colors.chalkboard} />
    </Drawing>
  );
}
