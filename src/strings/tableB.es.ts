import type { Translation } from "./lookUp";
import type { english } from "./tableB.en";

export const spanish = {
  language: "es",
} satisfies Translation<typeof english>;
