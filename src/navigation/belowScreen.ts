import { createContext } from "react";

/** The height of the tab bar below a screen, or 0. The keyboard covers the bar first. */
export const BelowScreen = createContext(0);
