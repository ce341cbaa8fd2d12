/** Outlines that several icons share, as path data. */

/** A star with one point straight up. */
export function star(x: number, y: number, radius: number) {
  const corners = Array.from({ length: 10 }, (_, corner) => {
    const angle = (corner * Math.PI) / 5;
    const reach = corner % 2 ? radius / 2 : radius;
    return `${x + reach * Math.sin(angle)} ${y - reach * Math.cos(angle)}`;
  });
  return `M${corners.join("L")}z`;
}

/** A heart that stands on the point x, y and is 2.4 times as wide as `side`. */
export function heart(x: number, y: number, side: number) {
  const arc = `${side * Math.SQRT1_2} ${side * Math.SQRT1_2} 0 0 1 ${side}`;
  return `M${x} ${y}l${-side} ${-side}a${arc} ${-side}a${arc} ${side}z`;
}

/** A pencil of 20 by 20 that points to the lower left. */
export const pencil =
  "M.5 19.5L2.3 12.9 11 4.2 15.8 9 7.1 17.7zM12.2 3L14.5.7a1.6 1.6 0 0 1 2.3 0l2.5 2.5a1.6 1.6 0 0 1 0 2.3L17 7.8z";

/** A speech bubble of 27 by 25 with two lines of text. */
export const bubble =
  "M4 .5h19a3.5 3.5 0 0 1 3.5 3.5v12a3.5 3.5 0 0 1-3.5 3.5v5l-6-5H4A3.5 3.5 0 0 1 .5 16V4A3.5 3.5 0 0 1 4 .5zM6.5 7.5h14M6.5 12.5h9";

/** A tick of 14 by 11. */
export const tick = "M1.25 5.75l3.75 3.75 7.75-8";
