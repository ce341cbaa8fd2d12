import type { PropsWithChildren } from "react";

/** Nobody swipes in a browser, and the gesture library would slow down every start. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;
