/*
 * Draws four pictures as vector shapes, two as scenes across the window and two on the screen of a
 * phone. Scene and Phone fix the viewBox, so the pictures count in its units while the size on the
 * device follows the window's width. Phone also shifts its children by 81, 52, which puts their
 * origin at the corner of the white screen. Shapes are painted in order and later ones cover
 * earlier ones, so moving an element can hide it. Groups of bars go through lines, which joins
 * them into one path with one stroke: [48, 22, 54] becomes M48 22h54.
 */
import type { PropsWithChildren } from "react";
import { Circle, G, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { Drawing } from "#/ui/icons/Drawing";

/**
 * Read once when the module loads, so the sizes below keep the width of that moment. Scene makes
 * its height 0.8 of it, which is the ratio of its 375 by 300 viewBox: a window 414 wide gives 414
 * by 331.2, and nothing is stretched or left blank at the sides. Change the ratio and the viewBox
 * together. Scenes can then use the full 375 units across; the awning in OpeningPicture, for
 * instance, has seven stripes of 25 from x 99 to 274, and so overhangs the front, which runs from
 * 108 to 267.
 */
const { width } = device.window;

/** As wide as the window, and without a margin above. */
const Scene = ({ ground, children }: PropsWithChildren<{ ground: string }>) => (
  <Drawing size={[width, width * 0.8]} viewBox="0 0 375 300">
    <Rect width={375} height={300} fill={ground} />
    {children}
  </Drawing>
);

/**
 * The size of one unit of the phone's viewBox. A window 375 wide gives 1.2, so the drawing is
 * 375.6 by 406.8, about as wide as the window, and the white screen inside it is 180 by 319.2.
 * Nothing clips the children to that screen, so a shape that leaves 0 to 150 across or 0 to 266
 * down is painted over the case. Its corners are rounded by 14 units, which is why the map in
 * InstructionsPicture, which fills the top of the screen, rounds its own upper corners by the same
 * 14.
 */
const phoneScale = 1.2 * (width / 375);

/** A phone with something on its screen, which begins at 0, 0 and is 150 wide and 266 high. */
const Phone = ({ children }: PropsWithChildren) => (
  <Drawing size={[313 * phoneScale, 339 * phoneScale]} viewBox="0 0 313 339">
    <Rect x={72} y={40} width={168} height={290} rx={24} fill={colors.acai} />
    <Rect x={81} y={52} width={150} height={266} rx={14} fill={colors.white} />
    <Path d="M142 46H170" stroke={colors.grey} strokeWidth={3} />
    <G transform="translate(81 52)">{children}</G>
  </Drawing>
);

/** Written lines, each from x and y as long as it says. */
const lines = (...each: [x: number, y: number, length: number][]) =>
  each.map(([x, y, length]) => `M${x} ${y}h${length}`).join("");

/** A chef's hat among confetti. */
export const ApprovalPicture = () => (
  <Scene ground={colors.basil}>
    <Path
      d="M52 92l10 8M96 40l3 13M140 76l11-6M300 52l-9 9M330 120l-4-13M250 34l12 4M40 190l12-3M318 214l10 8M84 244l4-12"
      stroke={colors.mango}
      strokeWidth={6}
    />
    <Path
      d="M70 142l12 2M112 106l-5 11M58 40l9-8M280 92l8 8M340 66l-11 5M216 52l-3-12M338 176l-12 2M60 272l11-5M296 262l-3-12"
      stroke={colors.mint}
      strokeWidth={6}
    />
    <Circle cx={187.5} cy={164} r={88} fill={colors.white} />
    <Path
      d="M150 182a27 27 0 0 1-5-53 43 43 0 0 1 85 0 27 27 0 0 1-5 53v30h-75z"
      fill={colors.businessBackgroundGreen}
      stroke={colors.basil}
      strokeWidth={5}
    />
    <Path d="M150 196h75M172 178v-14M203 178v-14" stroke={colors.basil} strokeWidth={5} />
    <Circle cx={250} cy={222} r={27} fill={colors.mango} stroke={colors.white} strokeWidth={6} />
    <Path d="M238 223l9 9 16-18" stroke={colors.white} strokeWidth={6} />
  </Scene>
);

/** A card, and accounts to choose from. */
export const PaymentPicture = () => (
  <Phone>
    <Path d={lines([48, 22, 54])} stroke={colors.chalkboard} strokeWidth={5} />
    <Rect x={14} y={42} width={122} height={76} rx={8} fill={colors.basil} />
    <Rect x={25} y={54} width={20} height={15} rx={3} fill={colors.mango} />
    <Path
      d={lines([26, 88, 14], [50, 88, 14], [74, 88, 14], [98, 88, 14], [26, 103, 40])}
      stroke={colors.white}
      strokeWidth={4}
    />
    {[148, 188].map((y) => (
      <Rect key={y} x={14} y={y - 14} width={122} height={32} rx={6} fill={colors.porcelain} />
    ))}
    <Path
      d={lines([48, 146, 44], [48, 154, 26], [48, 186, 36], [48, 194, 50])}
      stroke={colors.silver}
      strokeWidth={4}
    />
    <Path
      d="M24 147l8-6 8 6zM26 150v6M32 150v6M38 150v6M23 158h18M23 184h18v13H23zM23 188h18"
      stroke={colors.basil}
      strokeWidth={2}
    />
    <Circle cx={120} cy={150} r={8} fill={colors.basil} />
    <Path d="M116 150l3 3 5-6" stroke={colors.white} strokeWidth={2} />
    <Circle cx={120} cy={190} r={7} stroke={colors.silver} strokeWidth={2} />
    <Rect x={14} y={230} width={122} height={24} rx={4} fill={colors.basil} />
    <Path d={lines([56, 242, 38])} stroke={colors.white} strokeWidth={4} />
  </Phone>
);

/** The way to a gig, and what to bring there. */
export const InstructionsPicture = () => (
  <Phone>
    <Path d="M0 14A14 14 0 0 1 14 0H136a14 14 0 0 1 14 14V122H0z" fill={colors.lavender} />
    <Path
      d="M0 44L150 20M0 98L150 78M38 0L56 122M108 0L118 122"
      stroke={colors.white}
      strokeWidth={8}
      strokeLinecap="butt"
    />
    <Path d="M20 95L52 91 46 49 85 43" stroke={colors.plum} strokeWidth={5} strokeDasharray="1 9" />
    <Path
      d="M86 64C78 53 70 45 70 35a16 16 0 0 1 32 0c0 10-8 18-16 29z"
      fill={colors.pomodoro}
      stroke={colors.white}
      strokeWidth={3}
    />
    <Circle cx={86} cy={35} r={5.5} fill={colors.white} />
    <Path d={lines([14, 142, 62])} stroke={colors.chalkboard} strokeWidth={5} />
    {[168, 200, 232].map((y) => (
      <G key={y} transform={`translate(24 ${y})`}>
        <Circle r={10} fill={colors.basil} />
        <Path d="M-4.5 0l3.5 3.5 6-7" stroke={colors.white} strokeWidth={2.5} />
      </G>
    ))}
    <Path
      d={lines(
        [44, 164, 78],
        [44, 173, 50],
        [44, 196, 60],
        [44, 205, 84],
        [44, 228, 86],
        [44, 237, 38],
      )}
      stroke={colors.silver}
      strokeWidth={4}
    />
  </Phone>
);

/** A restaurant that opens at sunrise. */
export const OpeningPicture = () => (
  <Scene ground={colors.flan}>
    <Circle cx={187.5} cy={150} r={92} fill={colors.mango} opacity={0.35} />
    <Circle cx={187.5} cy={150} r={66} fill={colors.mango} opacity={0.6} />
    <Path
      d="M0 176h34v-40h42v64h22v-34h30V300H0zM375 190h-38v-54h-34v38h-24v-22h-34V300h130z"
      fill={colors.mint}
    />
    <Path d="M0 256h375v44H0z" fill={colors.basil} />
    <Rect x={108} y={136} width={159} height={124} fill={colors.white} />
    <Rect x={122} y={186} width={58} height={48} rx={3} fill={colors.lavender} />
    <Path d="M196 260v-74h54v74z" fill={colors.basil} />
    <Circle cx={241} cy={226} r={3.5} fill={colors.mango} />
    {[0, 1, 2, 3, 4, 5, 6].map((stripe) => (
      <Path
        key={stripe}
        d={`M${99 + stripe * 25} 136h25v22a12.5 12.5 0 0 1-25 0z`}
        fill={stripe % 2 ? colors.spritz : colors.pomodoro}
      />
    ))}
    <Path
      d="M142 197v10M137 197v5a5 5 0 0 0 10 0v-5M142 207v16M163 223v-26c-5 3-7 9-7 15h7"
      stroke={colors.basil}
      strokeWidth={3}
    />
  </Scene>
);
