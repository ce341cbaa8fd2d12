import * as tables from "./tables.es";

/** The Spanish texts. A phone has them from the start. */
export const spanish = () => tables;

/** Runs the app once its texts are here. */
export const withTexts = (run: () => void) => run();
