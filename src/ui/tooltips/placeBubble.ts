export type Frame = [x: number, y: number, width: number, height: number];

export type Margins = { marginLeft: number; marginRight: number };

const GAP = 14;
const POINTER = 12;
/** How far the bubble reaches beyond the middle of its pointer, also where it leaves its margins. */
const REACH = 14;

/**
 * Puts the bubble above or below its anchor, where there is more room, and centres it as far as the
 * margins allow.
 */
export function placeBubble(anchor: Frame, layer: Frame, bubbleWidth: number, margins: Margins) {
  const [x, y, width, height] = anchor;
  const [layerX, layerY, layerWidth, layerHeight] = layer;
  const middle = x - layerX + width / 2;
  const top = y - layerY;
  const isBelow = top + height / 2 < layerHeight / 2;

  const side = isBelow ? "top" : "bottom";
  const distance = isBelow ? top + height : layerHeight - top;
  const left = clamp(
    clamp(
      middle - bubbleWidth / 2,
      margins.marginLeft,
      layerWidth - margins.marginRight - bubbleWidth,
    ),
    middle + REACH - bubbleWidth,
    middle - REACH,
  );
  return {
    bubble: { [side]: distance + GAP, left },
    pointer: { [side]: distance + GAP - POINTER / 2, left: middle - POINTER / 2 },
    /** From where it grows. */
    origin: [middle, isBelow ? distance : top, 0],
  };
}

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value));
