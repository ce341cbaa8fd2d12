/*
 * Draws the icons for likes, comments, mentions, members and similar feed actions, using shared
 * shapes where a glyph has more than one user. Colours come from the domain palette. LikeIcon and
 * CommentIcon take a colour through a parameter default, so undefined becomes basil while an empty
 * string is passed on. Icons that accept SvgProps spread them last on Drawing, which lets a caller
 * replace the values set before them.
 */
import { Circle, Path, type SvgProps } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import type { Coloured } from "./paint";
import { bubble, heart, pencil } from "./shapes";

const { basil, chalkboard, salt, smoke, steel } = colors;

export const LikeIcon = ({ color = basil }: Coloured) => (
  <Drawing size={[20, 18]} d={heart(10, 16.5, 6.8)} stroke={color} strokeWidth={1.5} />
);

/**
 * Uses the same heart arguments, size and stroke width as LikeIcon, so swapping the two on a press
 * changes the filling and not the outline's place.
 */
export const LikedIcon = () => (
  <Drawing size={[20, 18]} d={heart(10, 16.5, 6.8)} fill={basil} stroke={basil} strokeWidth={1.5} />
);

/**
 * The scale also shrinks the stroke: 2.2 times 0.68 is about 1.5, the width the neighbouring icons
 * use. Change one number and the other has to follow.
 */
export const CommentIcon = ({ color = basil }: Coloured) => (
  <Drawing size={[20, 19]} stroke={color}>
    <Path d={bubble} transform="translate(0.75 0.75) scale(0.68)" strokeWidth={2.2} />
  </Drawing>
);

/**
 * The path starts at x 12.25, the right edge of the ring (9 plus 3.25), so the tail grows out of
 * the circle without a gap.
 */
export const MentionIcon = () => (
  <Drawing
    size={[18, 18]}
    d="M12.25 9v1.25a2.25 2.25 0 0 0 4.5 0V9a7.75 7.75 0 1 0-3 6.1"
    stroke={basil}
    strokeWidth={1.5}
  >
    <Circle cx={9} cy={9} r={3.25} />
  </Drawing>
);

/** Three dots: there is more to do. */
export const MoreOptionsIcon = () => (
  <Drawing size={[20, 5]} fill={chalkboard}>
    <Circle cx={2.5} cy={2.5} r={2} />
    <Circle cx={10} cy={2.5} r={2} />
    <Circle cx={17.5} cy={2.5} r={2} />
  </Drawing>
);

export const MembersIcon = () => (
  <Drawing
    size={[20, 15]}
    d="M1 14c.3-3.4 2.6-5 5.5-5s5.2 1.6 5.5 5zM13.5 8.6c2.9-.4 5.2 1.5 5.5 5.4h-4.4c-.2-2.3-.9-3.9-2.3-5"
    fill={chalkboard}
  >
    <Circle cx={6.5} cy={4} r={3.25} />
    <Circle cx={13.5} cy={4} r={2.75} />
  </Drawing>
);

/**
 * The shackle's legs end at y 7.5, exactly where the filled body begins. Moving either part alone
 * opens a gap or an overlap.
 */
export const ClosedGroupIcon = () => (
  <Drawing
    size={[14, 17]}
    d="M3.75 7.5V4.75a3.25 3.25 0 0 1 6.5 0V7.5"
    stroke={steel}
    strokeWidth={1.5}
  >
    <Path
      d="M2 7.5h10a1 1 0 0 1 1 1v6.5a1 1 0 0 1-1 1H2a1 1 0 0 1-1-1V8.5a1 1 0 0 1 1-1z"
      fill={steel}
    />
  </Drawing>
);

/**
 * The spread comes after size, d and fill, so a caller's fill wins over steel.
 */
export const DropdownTriangleIcon = (props: SvgProps) => (
  <Drawing size={[9, 5]} d="M0 0h9L4.5 5z" fill={steel} {...props} />
);

/** Takes a thumbnail away. */
export const RemoveThumbIcon = (props: SvgProps) => (
  <Drawing size={[30, 30]} {...props}>
    <Circle cx={15} cy={15} r={14.5} fill={salt} stroke={smoke} />
    <Path d="M10.5 10.5l9 9M19.5 10.5l-9 9" stroke={chalkboard} strokeWidth={1.5} />
  </Drawing>
);

/** The round button that opens the form for a post. */
export const CreatePostIcon = () => (
  <Drawing size={[56, 56]}>
    <Circle cx={28} cy={28} r={28} fill={basil} />
    <Path d={pencil} transform="translate(18 18)" fill={salt} />
  </Drawing>
);

export const InviteIcon = () => (
  <Drawing
    size={[24, 20]}
    d="M1.5 18.5c.4-4.4 3.4-6.5 7-6.5s6.6 2.1 7 6.5M19 5.5v6M16 8.5h6"
    stroke={chalkboard}
    strokeWidth={1.5}
  >
    <Circle cx={8.5} cy={5.5} r={4} />
  </Drawing>
);

export const NotificationsIcon = () => (
  <Drawing
    size={[20, 23]}
    d="M10 1.25v1.5M2 17.25c1.4-1.2 2-3 2-7.5a6 6 0 0 1 12 0c0 4.5.6 6.3 2 7.5zM7.75 20.25a2.3 2.3 0 0 0 4.5 0"
    stroke={chalkboard}
    strokeWidth={1.5}
  />
);
