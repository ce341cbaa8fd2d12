import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/** By role value, on a ground of 24 by 24. */
const outlines: Record<number, string> = {
  // A knife over its board.
  100: "M2 10.5h7M9 6h9.5a3 3 0 0 1 3 3c0 2.5-2 4-5 4H9zM3 18h18",
  // A frying pan.
  110: "M3 14.5a6 6 0 1 0 12 0 6 6 0 1 0-12 0M13.75 11L21.5 5.5",
  // A plate that shines.
  120: "M3 14a7 7 0 1 0 14 0 7 7 0 1 0-14 0M6.5 14a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0M19.5 3v5M17 5.5h5",
  // A plate behind a sponge.
  123: "M5.5 13a6.5 6.5 0 0 1 13 0M8.5 13a3.5 3.5 0 0 1 7 0M3 13h18v6.5H3zM7 16.25h.01M12 17h.01M17 15.75h.01",
  // A plate and a knife.
  125: "M2 12.5a6.5 6.5 0 1 0 13 0 6.5 6.5 0 1 0-13 0M5.25 12.5a3.25 3.25 0 1 0 6.5 0 3.25 3.25 0 1 0-6.5 0M20.5 20.5V4c-2 2-3 5.5-3 9h3",
  // A cupcake.
  130: "M6 13.5l1.5 7h9l1.5-7M5.5 13.5a3 3 0 0 1 .75-5.75 6 6 0 0 1 11.5 0 3 3 0 0 1 .75 5.75zM12 3.25V2",
  // An oyster.
  140: "M12 20.5L3 10.5a9.5 9.5 0 0 1 18 0zM12 20.5L8 5M12 20.5V4M12 20.5L16 5",
  // A chef's hat.
  150: "M7 14a4.25 4.25 0 0 1-.75-8.25 6 6 0 0 1 11.5 0A4.25 4.25 0 0 1 17 14v6.5H7zM7 17.25h10",
  // A covered tray.
  160: "M3.5 16.5a8.5 8.5 0 0 1 17 0zM2 19.5h20M12 8V6",
  // A tub of plates.
  170: "M2.5 12h19l-2 8h-15zM5 12a7 3.5 0 0 1 14 0M7 8.5a5 3.25 0 0 1 10 0",
  // A keg.
  180: "M6.5 4h11c1.25 5 1.25 11 0 16h-11c-1.25-5-1.25-11 0-16zM5.75 9h12.5M5.75 15h12.5M12 4V2",
  // A coat hanger.
  190: "M12 9.5V8.25A2.25 2.25 0 1 0 9.75 6M12 9.5l9 6.5a1.5 1.5 0 0 1-1 2.75H4A1.5 1.5 0 0 1 3 16z",
  // A cocktail glass.
  200: "M4 5h16l-8 9zM12 14v6.5M8 20.5h8M14 9l4.5-6.5",
  // A steaming cup.
  210: "M4 9.5h13V15a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5zM17 11h1.5a2.5 2.5 0 0 1 0 5H17M8.5 3.5v3M12.5 3.5v3",
  // A spray bottle.
  220: "M9 10.5h6l2 3v7H7v-7zM10 10.5v-3h4v3M9 7.5v-4h6.5v2.5L14 7.5zM19 3.5h.01M19 6h.01M21.5 2.25h.01M21.5 4.75h.01M21.5 7.25h.01",
  // A cash register.
  230: "M3 13h18v7.5H3zM5.5 13l1-5h11l1 5M9.5 8V3.5h5V8M10 16.75h4",
};

/** A fork and a knife, for roles that are newer than this app. */
const unknown = "M5.5 3v5a2.5 2.5 0 0 0 5 0V3M8 3v18M17.5 21V3c-2 2-3 5.5-3 9.5h3";

/** What a Pro of this role works with. */
export function RolePicture({
  role,
  size = [45, 51.5],
}: {
  role: number;
  size?: [number, number];
}) {
  return (
    <Drawing
      size={size}
      viewBox="0 0 24 24"
      d={outlines[role] ?? unknown}
      stroke={colors.chalkboard}
      strokeWidth={1.25}
    />
  );
}
