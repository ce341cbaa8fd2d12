/*
 * Simulates a phone in the browser: the page address picks one of the presets and may replace its
 * window size. Both are read once, as the module loads.
 */
import { getQuery } from "../links/query";
import type { Device } from "./device";

const sides = { left: 0, right: 0 };

const devices = {
  iphonex: {
    os: "ios",
    window: { width: 375, height: 812 },
    pixelRatio: 3,
    insets: { top: 44, bottom: 34, ...sides },
  },
  iphone8: {
    os: "ios",
    window: { width: 375, height: 667 },
    pixelRatio: 2,
    insets: { top: 20, bottom: 0, ...sides },
  },
  android: {
    os: "android",
    window: { width: 360, height: 728 },
    pixelRatio: 3,
    insets: { top: 24, bottom: 48, ...sides },
  },
} satisfies Record<string, Device>;

/** The page address says which phone to simulate: `?device=android`, `?device=iphone8&size=320x568`. */
const shape: Device = devices[getQuery("device") as keyof typeof devices] ?? devices.iphonex;
/**
 * `320x568` gives 320 and 568. `320` alone keeps the preset's height, since only a missing part
 * takes its default.
 */
const [width = shape.window.width, height = shape.window.height] =
  getQuery("size")?.split("x").map(Number) ?? [];

export const device: Device = { ...shape, window: { width, height } };
