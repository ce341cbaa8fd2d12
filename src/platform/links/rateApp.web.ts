/*
 * Opens a page of this site in place of a store.
 */
import { openUrl } from "./links";

export const rateApp = () => openUrl("/outside/store/");
