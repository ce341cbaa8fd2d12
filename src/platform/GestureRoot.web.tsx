import type { PropsWithChildren } from "react";

/** Nobody swipes in a browser, and the library for it would slow every start. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;
