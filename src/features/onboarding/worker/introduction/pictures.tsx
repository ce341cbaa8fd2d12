/*
 * Draws the pictures for the introduction pages in SVG, out of portraits, speech bubbles, lines
 * and cards. The people are defined once, without place or size, and each picture positions those
 * it needs, so the same faces can return from page to page. One shared frame sets the coordinates
 * and the final size.
 */
import type { ReactNode } from "react";
import { Circle, G, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { CORVANE_INTRODUCTION_SCALE } from "#/domain/constants/sizes";
import { Drawing } from "#/ui/icons/Drawing";
import { star } from "#/ui/icons/shapes";
import { Portrait, type PortraitProps } from "./Portrait";

/** What the pages of the introduction are about. */

type Person = Omit<PortraitProps, "x" | "y" | "radius">;

/**
 * With the toque, hairColor paints the hat, which is why it equals the shirt.
 */
const cook: Person = { skin: "#D99F6C", hair: "toque", hairColor: "#F6F6F6", shirt: "#F6F6F6" };
const server: Person = { skin: "#8D5A3B", hair: "bun", hairColor: "#2B2233", shirt: colors.acai };
const barista: Person = {
  skin: "#F2C9A1",
  hair: "long",
  hairColor: "#B5562B",
  shirt: colors.mango,
};
const bartender: Person = {
  skin: "#C58C5C",
  hair: "short",
  hairColor: "#2B2233",
  shirt: colors.pomodoro,
};
const host: Person = { skin: "#F2C9A1", hair: "short", hairColor: "#C6C6C6", shirt: colors.plum };

function Picture({ children }: { children: ReactNode }) {
  // Keeps the proportions of the 250 by 140 viewBox, so nothing is stretched. Change both
  // together.
  const size: [number, number] = [
    250 * CORVANE_INTRODUCTION_SCALE,
    140 * CORVANE_INTRODUCTION_SCALE,
  ];
  return (
    <Drawing size={size} viewBox="0 0 250 140" aria-hidden>
      {children}
    </Drawing>
  );
}

/** Two people who talk with each other. */
export function TalkPicture() {
  // The white bubble's tail points to the cook on the left, the mint one's to the server on the
  // right. The strokes in the mint bubble are 0.1 long and 5 wide, so they read as dots.
  return (
    <Picture>
      <Portrait x={58} y={88} radius={40} {...cook} />
      <Portrait x={192} y={88} radius={40} {...server} />
      <Path
        d="M84 8H132a10 10 0 0 1 10 10V36a10 10 0 0 1-10 10H102L88 56V46H84A10 10 0 0 1 74 36V18A10 10 0 0 1 84 8z"
        fill="white"
      />
      <Path d="M88 21H128M88 32H114" stroke={colors.basil} strokeWidth={3.5} />
      <Path
        d="M128 60H150a9 9 0 0 1 9 9V81a9 9 0 0 1-9 9V98L140 90H128a9 9 0 0 1-9-9V69a9 9 0 0 1 9-9z"
        fill={colors.mint}
      />
      <Path d="M130 75H130.1M139 75H139.1M148 75H148.1" stroke={colors.basil} strokeWidth={5} />
    </Picture>
  );
}

/** Somebody among those they know, and those whom these know. */
export function NetworkPicture() {
  // Later shapes cover earlier ones, so the lines come first and end hidden under the portraits.
  // The barista is the hub at 125,70, where four lines start. Each small circle at the edge is
  // tied to the two portraits on its side, not to the hub.
  return (
    <Picture>
      <Path
        d="M125 70L48 38M125 70L52 108M125 70L202 36M125 70L200 106M48 38L14 66M202 36L236 64M52 108L14 66M200 106L236 64"
        stroke={colors.mint}
        strokeWidth={2}
        strokeDasharray="1 6"
      />
      <Circle cx={14} cy={66} r={6} fill={colors.mint} />
      <Circle cx={236} cy={64} r={6} fill={colors.mint} />
      <Portrait x={48} y={36} radius={24} {...server} />
      <Portrait x={52} y={110} radius={20} {...host} />
      <Portrait x={202} y={34} radius={21} {...bartender} />
      <Portrait x={200} y={108} radius={25} {...cook} />
      <Portrait x={125} y={70} radius={40} {...barista} />
    </Picture>
  );
}

/** A profile with five stars. */
export function ReputationPicture() {
  // Both cards are centred on 125,70, the middle of the frame, and the mint one is turned around
  // that point so that its corners show behind the white one. The stars get 71, 98, 125, 152 and
  // 179 as x: 27 apart and even about the middle. Their paths are joined into one.
  return (
    <Picture>
      <G transform="rotate(-5 125 70)">
        <Rect x={43} y={20} width={164} height={100} rx={12} fill={colors.mint} opacity={0.4} />
      </G>
      <Rect x={41} y={18} width={168} height={104} rx={12} fill="white" />
      <Portrait x={82} y={58} radius={26} {...bartender} />
      <Path d="M122 46H188M122 60H170" stroke={colors.smoke} strokeWidth={6} />
      <Path
        d={[61, 88, 115, 142, 169].map((x) => star(x + 10, 102, 10.5)).join("")}
        fill={colors.mango}
      />
      <Circle cx={206} cy={22} r={17} fill={colors.basil} stroke="white" strokeWidth={3} />
      <Path d="M198.5 22.5l5.5 5.5 9.5-11" stroke="white" strokeWidth={3.5} />
    </Picture>
  );
}
