/**
 * All that the browser fetches after the first screen. One piece, since the bundler puts what two have in
 * common in front of the first screen.
 */

export { Gallery } from "../gallery/Gallery";
export * from "./all";
