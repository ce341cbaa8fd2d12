import { PixelRatio } from "react-native";
import { getQuery } from "../links/query";
import { enlargeTexts } from "../simulator/textSize.web";

/** The texts are this many times as large as usual, as their reader sets it on a phone: `?text=1.3`. */
const textSize = Number(getQuery("text") ?? 1);

/**
 * Starts the app right after the bundle has run. The style library throws errors that it catches, and
 * while the bundle still runs, Chromium reads all of it again to say where.
 */
export function start(run: () => void) {
  queueMicrotask(() => {
    // The library would look at the window, and have the page laid out for it.
    PixelRatio.getFontScale = () => textSize;
    if (textSize !== 1) enlargeTexts(textSize);
    // It brings what fetches the rest of the code.
    require("expo");
    run();
  });
}

/** A browser's script does so by itself. */
export const outliveErrors = () => {};
