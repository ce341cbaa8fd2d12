/*
 * Checks the bubble's position and the pointer's left edge for anchors in several parts of one
 * layer.
 */
import { type Frame, placeBubble } from "./placeBubble";

const margins = { marginLeft: 40, marginRight: 50 };
/**
 * Starts 24 below the window's top, so a mix-up of window and layer coordinates would show.
 */
const layer: Frame = [0, 24, 360, 700];

// First row: the middle is 171 + 9 = 180, so left is 180 - 50 = 130, top is 124 - 24 + 18 + 14 =
// 132, and the pointer starts at 180 - 6 = 174.
test.each([
  ["centred below its icon", [171, 124, 18, 18], 100, { top: 132, left: 130 }, 174],
  ["above an icon in the lower half", [171, 624, 18, 18], 100, { bottom: 114, left: 130 }, 174],
  ["within the margins", [61, 124, 18, 18], 270, { top: 132, left: 40 }, 64],
  ["beyond them where its icon is", [342, 124, 18, 18], 270, { top: 132, left: 95 }, 345],
] as const)("a bubble lies %s", (_name, icon, width, bubble, pointerLeft) => {
  const place = placeBubble([...icon], layer, width, margins);
  expect(place.bubble).toEqual(bubble);
  expect(place.pointer.left).toBe(pointerLeft);
});
