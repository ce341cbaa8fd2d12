/*
 * Maps a tab's key to the component that draws its glyph, so the tab bar can choose a drawing by
 * lookup. The functions are hoisted, which lets the table stand first. The colour is passed on
 * without a fallback, so the caller decides it for every state of a tab. Keys and component names
 * can differ: calendar leads to ShiftsIcon. InboxIcon, FeedIcon and NetworkIcon are exported as
 * well, for use without the table.
 */
import { Circle, Path, Rect } from "react-native-svg";
import { Drawing } from "../Drawing";
import type { Coloured } from "../paint";
import { bubble } from "../shapes";

/** The glyphs of the tab bar, by the key of the tab. */
export const TabIcons = {
  gigs: GigsIcon,
  jobs: JobsIcon,
  calendar: ShiftsIcon,
  offers: OffersIcon,
  profile: ProfileIcon,
  inbox: InboxIcon,
  more: MoreIcon,
  feed: FeedIcon,
  network: NetworkIcon,
};

function GigsIcon({ color }: Coloured) {
  return (
    <Drawing size={[26, 26]} d="M1.5 9.5h23M7 1v5M13 1v5M19 1v5M8.5 17l3 3 6-6.5" stroke={color}>
      <Rect x={1.5} y={3.5} width={23} height={21} rx={2} />
    </Drawing>
  );
}

/**
 * After z the pen is back at 14, 1.5, the start of the sheet, and the following v4.5 draws the
 * folded corner from there. Moving the start moves the fold too.
 */
function JobsIcon({ color }: Coloured) {
  return (
    <Drawing
      size={[22, 28]}
      d="M14 1.5H3.5a2 2 0 0 0-2 2v21a2 2 0 0 0 2 2h15a2 2 0 0 0 2-2V8zv4.5a2 2 0 0 0 2 2h4.5M5.5 17.5h11M5.5 20h11M5.5 22.5h7"
      stroke={color}
    >
      <Circle cx={8} cy={8} r={1.75} fill={color} />
      <Path d="M5.25 13.5a2.75 2.75 0 0 1 5.5 0z" fill={color} />
    </Drawing>
  );
}

/**
 * The strap lines stop at x 13 and start again at 18, the two sides of the clasp, so no line runs
 * through it.
 */
function ShiftsIcon({ color }: Coloured) {
  return (
    <Drawing
      size={[31, 28]}
      d="M10.5 7.5V4.5a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v3M2.5 15.5h10.5M18 15.5h10.5"
      stroke={color}
    >
      <Rect x={2.5} y={7.5} width={26} height={18} rx={2} />
      <Rect x={13} y={13.5} width={5} height={4} rx={1} />
    </Drawing>
  );
}

function OffersIcon({ color }: Coloured) {
  return (
    <Drawing size={[28, 25]} d="M9.5 3.5h17M9.5 12.5h11M9.5 21.5h17" stroke={color}>
      <Circle cx={3.5} cy={3.5} r={2} />
      <Circle cx={3.5} cy={12.5} r={2} />
      <Circle cx={3.5} cy={21.5} r={2} />
    </Drawing>
  );
}

/**
 * The shoulders end at 6.5, 26.23 and 24.5, 26.23, about 14 units from the centre, so they meet
 * the ring of radius 14.
 */
function ProfileIcon({ color }: Coloured) {
  return (
    <Drawing
      size={[31, 31]}
      d="M6.5 26.23C8 22 11.5 20 15.5 20s7.5 2 9 6.23"
      stroke={color}
      strokeWidth={2}
    >
      <Circle cx={15.5} cy={15.5} r={14} />
      <Circle cx={15.5} cy={12} r={4.5} />
    </Drawing>
  );
}

/**
 * The negative origin moves the shared bubble 2 right and 3 down without scaling it, since box and
 * size are both 31.
 */
export function InboxIcon({ color }: Coloured) {
  return <Drawing size={[31, 31]} viewBox="-2 -3 31 31" d={bubble} stroke={color} />;
}

type MoreProps = Coloured & { fill?: boolean };

/**
 * Here fill is a switch, not a colour: true fills the dots with the stroke's colour, while false
 * or missing leaves outlines.
 */
function MoreIcon({ color, fill }: MoreProps) {
  return (
    <Drawing size={[30, 7]} stroke={color} fill={fill ? color : "none"}>
      <Circle cx={3.5} cy={3.5} r={2.5} />
      <Circle cx={15} cy={3.5} r={2.5} />
      <Circle cx={26.5} cy={3.5} r={2.5} />
    </Drawing>
  );
}

export function FeedIcon({ color }: Coloured) {
  return (
    <Drawing
      size={[28, 28]}
      d="M11.5 6.5h10M11.5 9.5h6M6 13.5h16M3.5 21.5v3a2 2 0 0 0 2 2h17a2 2 0 0 0 2-2v-3"
      stroke={color}
    >
      <Rect x={1.5} y={1.5} width={25} height={16.5} rx={2} />
      <Circle cx={7.5} cy={8} r={2} />
    </Drawing>
  );
}

/**
 * The view box is fixed, so a scale of 0.5 gives a 16 by 13 icon with everything in proportion.
 * The default covers undefined only; a scale of 0 gives an icon with no size.
 */
export function NetworkIcon({ color, scale = 1 }: Coloured & { scale?: number }) {
  return (
    <Drawing
      size={[32 * scale, 26 * scale]}
      viewBox="0 0 32 26"
      d="M8.5 24.5v-2a7.5 7.5 0 0 1 15 0v2zM7 15.5a5.5 5.5 0 0 0-5.5 5.5v1.5h4M25 15.5a5.5 5.5 0 0 1 5.5 5.5v1.5h-4"
      stroke={color}
    >
      <Circle cx={16} cy={7} r={4.5} />
      <Circle cx={6.5} cy={10} r={3} />
      <Circle cx={25.5} cy={10} r={3} />
    </Drawing>
  );
}
