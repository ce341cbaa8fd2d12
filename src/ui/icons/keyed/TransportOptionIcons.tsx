/*
 * Maps a way of travelling to its glyph, with the four components also exported for direct use. A
 * missing or empty tint becomes paint.ink. Where line work and solid parts are mixed, the resolved
 * colour is kept in a variable so that stroke and fill cannot drift apart.
 */
import { Circle, Path } from "react-native-svg";
import { Drawing } from "../Drawing";
import { paint, type Tinted } from "../paint";

/** By the way to travel. */
export const TransportOptionIcons = {
  walk: WalkIcon,
  driving: CarIcon,
  bike: BikeIcon,
  public: PublicTransitIcon,
};

/**
 * The head touches the top of the box, 1.35 minus 1.35 being 0. It has no stroke, because the
 * limbs' 1.3 width would push it over the edge.
 */
export function WalkIcon({ tintColor }: Tinted) {
  const color = tintColor || paint.ink;
  return (
    <Drawing
      size={[9, 14]}
      d="M4.75 4.25L4.25 8 6.25 10 6.75 13.25M4.25 8L3.5 10.75 1.5 13.25M1.25 7.25L1.75 5.25 4.75 4.25 6 6.25 8 7"
      stroke={color}
      strokeWidth={1.3}
    >
      <Circle cx={5.25} cy={1.35} r={1.35} fill={color} stroke="none" />
    </Drawing>
  );
}

/**
 * One path holds the body, the window and both lamps; the even-odd rule turns the inner shapes
 * into holes that show the background.
 */
export function CarIcon({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[14, 10]}
      d="M3.9.25h6.2a1 1 0 0 1 .95.7l.9 2.8h.3l.25-.5h.75a.5.5 0 0 1 .5.5v.5a.5.5 0 0 1-.5.5h-.55a2 2 0 0 1 .3 1.1V9.25a.5.5 0 0 1-.5.5h-1.25a.5.5 0 0 1-.5-.5V8.25h-7.5V9.25a.5.5 0 0 1-.5.5H1.5a.5.5 0 0 1-.5-.5V5.85a2 2 0 0 1 .3-1.1H.75a.5.5 0 0 1-.5-.5V3.75a.5.5 0 0 1 .5-.5H1.5l.25.5h.3l.9-2.8A1 1 0 0 1 3.9.25zM4.1 1.4L3.35 3.75h7.3L9.9 1.4zM2.3 6a.9.9 0 0 0 1.8 0 .9.9 0 0 0-1.8 0zM9.9 6a.9.9 0 0 0 1.8 0 .9.9 0 0 0-1.8 0z"
      fill={tintColor || paint.ink}
      fillRule="evenodd"
    />
  );
}

/**
 * With a stroke of 1 the wheels reach from 0.1 to 13.9, just inside the 14-unit width.
 */
export function BikeIcon({ tintColor }: Tinted) {
  const color = tintColor || paint.ink;
  return (
    <Drawing
      size={[14, 12]}
      d="M7.25 10V7.5L5.25 6 7.75 3.5 9.25 5.25H11.25"
      stroke={color}
      strokeWidth={1.2}
    >
      <Circle cx={3} cy={9} r={2.4} strokeWidth={1} />
      <Circle cx={11} cy={9} r={2.4} strokeWidth={1} />
      <Circle cx={9.25} cy={1.35} r={1.25} fill={color} stroke="none" />
    </Drawing>
  );
}

export function PublicTransitIcon({ tintColor }: Tinted) {
  const color = tintColor || paint.ink;
  return (
    <Drawing size={[14, 11]} fill={color} fillRule="evenodd">
      <Path d="M3.5 0h7a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2h-7a2 2 0 0 1-2-2V2a2 2 0 0 1 2-2zM2.75 1.75v2.75h3.75V1.75zM7.5 1.75v2.75h3.75V1.75zM3.1 6.5a.8.8 0 0 0 1.6 0 .8.8 0 0 0-1.6 0zM9.3 6.5a.8.8 0 0 0 1.6 0 .8.8 0 0 0-1.6 0z" />
      <Path d="M3 10h8v1H3z" />
    </Drawing>
  );
}
