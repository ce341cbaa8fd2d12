/*
 * Draws three people side by side as vector shapes, in one coordinate system of 330 by 182 that
 * the scale only stretches. Each figure is a group moved by at(), so its own coordinates have x =
 * 0 in its middle and y = 0 at the lower edge, with negative y going up. Cook and barkeeper share
 * the shoulders, all three share neck and eyes, and the colours come from the team's Person
 * records. Within a figure later shapes cover earlier ones, so the order of the paths is part of
 * the drawing.
 */
import { Circle, Ellipse, G, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";
import { barkeeper, cook, waiter } from "./team";

/** How wide the picture is for its height. */
const WIDTH = 330;
/**
 * The tallest thing has to fit in here: the cook's hat ends about 177 above the lower edge, which
 * leaves 5.
 */
const HEIGHT = 182;

/** A cook, a waiter and a barkeeper, down to the counter behind which they stand. */
export function TeamPicture({ scale }: { scale: number }) {
  // The size grows with the scale but the viewBox doesn't: a scale of 2 gives 660 by 364 with the
  // same coordinates inside. The shoulders reach 46 to each side, so the cook at 52 begins at 6
  // and the barkeeper at 280 ends at 326, both within 330.
  return (
    <Drawing size={[WIDTH * scale, HEIGHT * scale]} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} aria-hidden>
      <Waiter x={166} />
      <Cook x={52} />
      <Barkeeper x={280} />
    </Drawing>
  );
}

/**
 * Two strokes only a tenth long and 16 apart. Their size comes from the stroke, not from the
 * length.
 */
const eyes = "M-8 0v.1M8 0v.1";
/**
 * It is 20 wide and 28 long with its round end. Moved to -90 it ends at -62, so it overlaps the
 * shoulders, whose top is at -72, and no gap shows.
 */
const neck = "M-10 0h20v18a10 10 0 0 1-20 0z";
const shoulders = "M-46 0V-36a36 36 0 0 1 36-36h20a36 36 0 0 1 36 36V0z";

/** Each stands on the lower edge. */
const at = (x: number) => `translate(${x} ${HEIGHT})`;

function Cook({ x }: { x: number }) {
  return (
    <G transform={at(x)}>
      <Path d={shoulders} fill={cook.clothes} />
      <Path d={neck} transform="translate(0 -90)" fill={cook.shade} />
      <Path d="M-14-72L0-56 14-72" stroke={colors.basil} strokeWidth={5} />
      <Path d="M-8-38v.1M8-38v.1M-8-22v.1M8-22v.1" stroke="#A9BFB4" strokeWidth={5} />
      <Ellipse cy={-106} rx={21} ry={24} fill={cook.skin} />
      <Path
        d="M-22-108c0-8 2-14 4-18h36c2 4 4 10 4 18-3-6-6-9-8-10h-28c-2 1-5 4-8 10z"
        fill={cook.hair}
      />
      <Path
        d="M-20-122v-16a15 15 0 0 1 2-29 20 18 0 0 1 36 0 15 15 0 0 1 2 29v16z"
        fill={colors.white}
      />
      <Path d="M-20-128h40" stroke="#DCE8E2" strokeWidth={3} />
      <Path d={eyes} transform="translate(0 -107)" stroke={cook.hair} strokeWidth={4} />
      <Path d="M-6-96a7 6 0 0 0 12 0" stroke="#9B4E33" strokeWidth={2.5} />
    </G>
  );
}

function Waiter({ x }: { x: number }) {
  // The arm comes first so that the jacket covers its end at the shoulder. The waistcoat leaves a
  // V of the white jacket path open, in which the bow tie sits. The tray at -134 passes just above
  // the barkeeper's hair, which ends at -129.
  return (
    <G transform={at(x)}>
      <Path d="M36-50L72-74 70-112" stroke={colors.white} strokeWidth={21} />
      <Circle cx={70} cy={-122} r={9.5} fill={waiter.skin} />
      <Path d="M36-134h70" stroke="#D7E9E2" strokeWidth={6} />
      <Path d="M45-138a26 26 0 0 1 52 0z" fill={colors.mango} />
      <Circle cx={71} cy={-168} r={4.5} fill={colors.mango} />
      <Path d="M54-143a18 18 0 0 1 10-12" stroke={colors.flan} strokeWidth={2.5} />
      <Path d="M-48 0v-40a36 36 0 0 1 36-36h24a36 36 0 0 1 36 36V0z" fill={colors.white} />
      <Path d="M-27 0v-70L0-40 27-70V0z" fill={waiter.clothes} />
      <Path d={neck} transform="translate(0 -92)" fill={waiter.shade} />
      <Path d="M0-64l-13-7v14zM0-64l13-7v14z" fill={colors.pomodoro} />
      <Ellipse cy={-112} rx={22} ry={25} fill={waiter.skin} />
      <Path d="M-23-112a23 27 0 0 1 46 0c-4-10-10-14-14-15-10 5-24 5-32 15z" fill={waiter.hair} />
      <Path d={eyes} transform="translate(0 -112)" stroke={waiter.hair} strokeWidth={4} />
      <Path d="M-7-101a8 7 0 0 0 14 0" stroke={colors.white} strokeWidth={2.5} />
    </G>
  );
}

function Barkeeper({ x }: { x: number }) {
  // The hair has two parts: the long one is drawn before neck and head and so falls behind them,
  // the fringe after the head and so lies on the forehead.
  return (
    <G transform={at(x)}>
      <Path d={shoulders} fill={barkeeper.clothes} />
      <Path
        d="M-22 0v-44h44V0zM-20-44l7-27M20-44l-7-27"
        fill={colors.mango}
        stroke={colors.mango}
        strokeWidth={4}
      />
      <Path
        d="M-25-102a25 27 0 0 1 50 0v26a8 8 0 0 1-14 0h-22a8 8 0 0 1-14 0z"
        fill={barkeeper.hair}
      />
      <Path d={neck} transform="translate(0 -90)" fill={barkeeper.shade} />
      <Ellipse cy={-104} rx={20} ry={23} fill={barkeeper.skin} />
      <Path d="M-21-104c2-14 10-18 16-20 4 8 18 8 26 20 0-34-42-34-42 0z" fill={barkeeper.hair} />
      <Path d={eyes} transform="translate(0 -105)" stroke={barkeeper.hair} strokeWidth={4} />
      <Path d="M-6-94a7 6 0 0 0 12 0" stroke={colors.white} strokeWidth={2.5} />
    </G>
  );
}
