import { language } from "./lookUp";
import type * as Tables from "./tables.es";

/** The browser fetches the Spanish texts only for those who read them. */
let tables: typeof Tables | undefined;
export const spanish = () => tables as typeof Tables;

/** Without a connection the app starts in English. */
export async function withTexts(run: () => void) {
  if (language === "es") tables = await import("./tables.es").catch(() => undefined);
  run();
}
