/*
 * Draws a head and shoulders in SVG, to be placed inside a larger drawing. The figure is laid out
 * around 0,0 for a radius of 30, then scaled and moved to x and y: a radius of 40 enlarges all of
 * it by 4/3, the white rim included.
 */
import { Circle, G, Path } from "react-native-svg";

/**
 * Fitted to the head at 0,-3 with radius 10. Hair is painted over the face but before the eyes and
 * mouth, which therefore stay visible.
 */
const hairs = {
  short: "M-11-4A11 11 0 0 1 11-4C8-9 4-10 0-10S-8-9-11-4z",
  bun: "M-11-3A11 11 0 0 1 11-3C9-8 3-10-3-11-5-8-8-5-11-3zM-5-18a5 5 0 0 1 10 0 5 5 0 0 1-10 0z",
  long: "M-12 8C-14-4-12-16 0-16S14-4 12 8H8V-3C4-5-2-8-4-11-5-7-7-5-8-3V8z",
  toque: "M-9-9V-15C-15-16-14-24-8-24-6-29 6-29 8-24 14-24 15-16 9-15V-9z",
};

export type PortraitProps = {
  x: number;
  y: number;
  radius?: number;
  skin: string;
  hair: keyof typeof hairs;
  hairColor: string;
  shirt: string;
  ground?: string;
};

/** Somebody from the trade, in a round frame. */
export function Portrait({
  x,
  y,
  radius = 30,
  skin,
  hair,
  hairColor,
  shirt,
  ground = "#D8EEE4",
}: PortraitProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 30})`}>
      <Circle r={32} fill="white" />
      <Circle r={29} fill={ground} />
      <G transform="translate(0 2)">
        <Path d="M-20.5 18.5C-18 10-11 8 0 8S18 10 20.5 18.5A29 29 0 0 1-20.5 18.5z" fill={shirt} />
        <Path d="M-4 3H4V9a4 3.5 0 0 1-8 0z" fill={skin} />
        <Circle cy={-3} r={10} fill={skin} />
        <Path d={hairs[hair]} fill={hairColor} />
        <Path
          d="M-3.5-3V-2.9M3.5-3V-2.9M-3 1.5C-1.5 3 1.5 3 3 1.5"
          stroke="#37394D"
          strokeWidth={1.3}
        />
      </G>
    </G>
  );
}
