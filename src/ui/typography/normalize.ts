import { device } from "#/platform/device/device";

const { window, pixelRatio } = device;

/** Scales a size with the width of the window, to a whole number. */
export const normalize = (size: number) =>
  Math.round(Math.round(size * (window.width / 330) * pixelRatio) / pixelRatio);
