/** A gig can have a code at its start, and one at its end. */
export type CodeKind = "start" | "end";
