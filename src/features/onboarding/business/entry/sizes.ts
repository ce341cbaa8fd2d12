import { device } from "#/platform/device/device";

/** The first screen was drawn for a window 737 high. */
export const entryScale = device.window.height / 737;

/** From the dots to the lower edge. The buttons stand there on every page. */
export const FOOT_HEIGHT = 200 * entryScale;

/** The pages don't scroll, so their texts don't become as large as others can. */
export const MAX_GROWTH = 1.3;
