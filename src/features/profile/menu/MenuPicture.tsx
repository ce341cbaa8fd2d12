/*
 * Draws the small line pictures of a menu, looked up by name in a table of SVG paths. The allowed
 * names are the keys of that table, so a new entry is at once a valid name.
 */
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";
import { heart } from "#/ui/icons/shapes";

/**
 * A circle of radius 12 around 15,15, in two half arcs because a single arc can't end where it
 * starts.
 */
const ring = "M15 27a12 12 0 1 0 0-24 12 12 0 0 0 0 24z";

const pictures = {
  person: "M15 14a5 5 0 1 0 0-10 5 5 0 0 0 0 10zM5 26c0-6 4-9 10-9s10 3 10 9",
  heart: heart(15, 26, 10),
  gift: "M5 12.5h20V26H5zM3 8h24v4.5H3zM15 8v18M15 8c-2-5-6-6-7.5-4S9 8 15 8c6 0 9-2 7.5-4S17 3 15 8",
  card: "M3 7h24v16H3zM3 12h24M7 19h5",
  lock: "M7 14h16v12H7zM10 14v-4a5 5 0 0 1 10 0v4M15 18.5v3",
  question: `${ring}M11.5 12a3.5 3.5 0 1 1 5 3.2c-1 .5-1.5 1.2-1.5 2.5M15 21.5v.1`,
  barred: `${ring}M6.5 6.5l17 17`,
  shield: "M15 3l10 4v7c0 6-4 10-10 13C9 24 5 20 5 14V7zM11 15l3 3 5-6",
  film: "M3 7h24v16H3zM13 11v8l6-4z",
  paper: "M7 3h11l5 5v19H7zM18 3v5h5M11 14h8M11 19h8",
  information: `${ring}M15 14v7M15 9.5v.1`,
  door: "M17 5H6v20h11M12 15h14M22 11l4 4-4 4",
};

export type MenuPictureName = keyof typeof pictures;

export const MenuPicture = ({ name }: { name: MenuPictureName }) => (
  <Drawing size={[30, 30]} d={pictures[name]} stroke={colors.chalkboard} strokeWidth={1.2} />
);
