/*
 * Draws small marks by handing `Drawing` a size pair, paint and, except for the placeholder, path
 * data in the units of that size. Where a component takes props, they are spread after its own
 * defaults, so a caller can replace the size or the main colour. Colours set on an inner `Circle`
 * or `Path` stay as they are. Nothing here holds state.
 */
import { Circle, Path, type SvgProps } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { heart, tick } from "./shapes";

/** Marks of Pros, gigs and shifts. Most stand on a tile in the pale tone of their colour. */

function Stopwatch(props: SvgProps) {
  // The circle spans 1 to 14 across and 4 to 17 down, which leaves 1 unit at the sides and below
  // for half of its line. A line wider than 2 would be cut there.
  return (
    <Drawing
      size={[15, 18]}
      d="M5.75 1h3.5M7.5 1v3M7.5 7.5V11H10"
      strokeWidth={1.5}
      strokeLinecap="square"
      {...props}
    >
      <Circle cx={7.5} cy={10.5} r={6.5} />
    </Drawing>
  );
}

/**
 * Its 2 replaces the 1.5 of `Stopwatch`, so the line reaches from 0 to 15, the full width.
 */
export function PendingIcon() {
  return <Stopwatch stroke="#F1961C" strokeWidth={2} />;
}

export function TimerInProgressIcon(props: SvgProps) {
  return <Stopwatch stroke={colors.mango} {...props} />;
}

export function TimerCompletedIcon(props: SvgProps) {
  return <Stopwatch stroke={colors.basil} {...props} />;
}

export function MatchedWithProIcon(props: SvgProps) {
  return <Drawing size={[14, 11]} d={tick} stroke={colors.basil} strokeWidth={2} {...props} />;
}

/**
 * The tip stands at 6, 10.6. With a side of 4.6 the heart is about 11.1 wide, so it just fits into
 * 12.
 */
export function FavoritedProIcon(props: SvgProps) {
  return <Drawing size={[12, 11]} d={heart(6, 10.6, 4.6)} fill={colors.pomodoro} {...props} />;
}

/**
 * The band is 2.35 thick all along: 4.85 - 2.5 in the bend, 12 - 9.65 and 4.65 - 2.3 in the
 * straight parts. Change these numbers together.
 */
export function ReturningProIcon(props: SvgProps) {
  return (
    <Drawing
      size={[14, 13]}
      d="M9 .25l4.5 3.25L9 6.75v-2.1H5.4a2.5 2.5 0 0 0 0 5h8.1V12H5.4a4.85 4.85 0 0 1 0-9.7H9z"
      fill={colors.plum}
      stroke={colors.lavender}
      strokeWidth={0.5}
      {...props}
    />
  );
}

export function NewProIcon(props: SvgProps) {
  return (
    <Drawing
      size={[15, 15]}
      d="M9.5 4q.75 4.75 5.5 5.5-4.75.75-5.5 5.5-.75-4.75-5.5-5.5 4.75-.75 5.5-5.5zM2.75 2.75q.35 2.4 2.75 2.75-2.4.35-2.75 2.75Q2.4 5.85 0 5.5q2.4-.35 2.75-2.75zM7.5 0q.25 1.5 1.75 1.75Q7.75 2 7.5 3.5 7.25 2 5.75 1.75 7.25 1.5 7.5 0z"
      fill={colors.basil}
      {...props}
    />
  );
}

/**
 * The dot turns the stroke off, or the line of 1.5 would make it larger.
 */
export function FindingProIcon(props: SvgProps) {
  return (
    <Drawing
      size={[22, 16]}
      d="M7.25 4.25a5.3 5.3 0 0 0 0 7.5M14.75 4.25a5.3 5.3 0 0 1 0 7.5M4 1a9.9 9.9 0 0 0 0 14M18 1a9.9 9.9 0 0 1 0 14"
      stroke={colors.chalkboard}
      strokeWidth={1.5}
      {...props}
    >
      <Circle cx={11} cy={8} r={2} fill={colors.chalkboard} stroke="none" />
    </Drawing>
  );
}

/**
 * With `evenodd` the second outline, from 1.1, 4.25 to 8.9, 9.9, is a hole in the first.
 */
export function MultidayGigIcon(props: SvgProps) {
  return (
    <Drawing
      size={[10, 11]}
      d="M2 0h1.5v1.25h3V0H8v1.25h1a1 1 0 0 1 1 1V10a1 1 0 0 1-1 1H1a1 1 0 0 1-1-1V2.25a1 1 0 0 1 1-1h1zM1.1 4.25V9.9h7.8V4.25z"
      fill={colors.acai}
      fillRule="evenodd"
      {...props}
    />
  );
}

/**
 * The three tiny lines are dots at 22.5, 45 and 67.5 degrees, on the same circle of radius 10
 * whose last quarter the arc leaves open.
 */
export function PastProsIcon() {
  return (
    <Drawing
      size={[25, 25]}
      d="M12.5 2.5a10 10 0 1 0 10 10M12.5 6.5V13l4 3.5"
      stroke={colors.chalkboard}
      strokeWidth={1.5}
    >
      <Path d="M16.33 3.26v.01M19.57 5.43v.01M21.74 8.67v.01" />
    </Drawing>
  );
}

/**
 * Painted from back to front. The shoulders end in an arc of 17.5, the radius of the disc, so they
 * don't stick out of it.
 */
export function ProPlaceholderIcon(props: SvgProps) {
  return (
    <Drawing size={[35, 35]} {...props}>
      <Circle cx={17.5} cy={17.5} r={17.5} fill={colors.porcelain} />
      <Circle cx={17.5} cy={13.5} r={6} fill={colors.smoke} />
      <Path
        d="M5.5 30.24C6.5 25 11.5 22 17.5 22s11 3 12 8.24a17.5 17.5 0 0 1-24 0z"
        fill={colors.smoke}
      />
    </Drawing>
  );
}

/** Everybody may see the profile. */
export function PublicIcon(props: SvgProps) {
  return (
    <Drawing
      size={[12, 12]}
      d="M.75 6a5.25 5.25 0 1 0 10.5 0 5.25 5.25 0 1 0-10.5 0zM.75 6h10.5M6 .75c-3 3-3 7.5 0 10.5 3-3 3-7.5 0-10.5"
      stroke={colors.basil}
      {...props}
    />
  );
}

/** Only members may see it. */
export function MembersOnlyIcon(props: SvgProps) {
  return (
    <Drawing
      size={[12, 12]}
      d="M2 5.25h8v6H2zM3.75 5.25V3.5a2.25 2.25 0 0 1 4.5 0v1.75"
      stroke={colors.basil}
      {...props}
    />
  );
}
