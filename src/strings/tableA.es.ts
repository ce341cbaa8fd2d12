/*
 * Gives the table its Spanish texts, checked against the English entries.
 */
import type { Translation } from "./lookUp";
import type { english } from "./tableA.en";

export const spanish = {
  lang: "es",
} satisfies Translation<typeof english>;
