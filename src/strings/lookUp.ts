import { deviceLanguage } from "#/platform/device/language";

/** A text, or a function for a text that depends on a count or a name. */
// biome-ignore lint/suspicious/noExplicitAny: each entry has arguments of its own.
type Entry = string | ((...values: any[]) => string | string[]);

export type Language = "en-US" | "es";

export const language: Language = deviceLanguage === "es" ? "es" : "en-US";

/** A Spanish table may lack entries, and have some of its own. What both have takes the same arguments. */
export type Translation<English> = { [Key in keyof English]?: English[Key] } & Record<
  string,
  Entry
>;

/**
 * The texts of one table in the language of the device. What Spanish lacks reads as in English, and
 * what only Spanish has is missing in English. The Spanish table is only loaded where it is read.
 */
export function lookUp<English extends Record<string, Entry>, Spanish>(
  english: English,
  getSpanish: () => Spanish & Record<string, Entry>,
) {
  const texts = language === "es" ? Object.assign(english, getSpanish()) : english;
  return Object.assign(texts as English & Partial<Omit<Spanish, keyof English>>, {
    getLanguage: () => language,

    /** Names a role, a tool or a skill. The server may know codes that no table has. */
    ofCode(code: string | null | undefined): string | undefined {
      const text = code && Object.hasOwn(texts, code) ? texts[code] : undefined;
      return typeof text === "string" ? text : undefined;
    },

    /** Fills the places {0}, {1} and so on. Without a name it is "Thanks!" and not "Thanks !". */
    formatString: (template: string, ...values: string[]) =>
      template.replace(/( ?)\{(\d+)\}/g, (_place, blank, index) =>
        values[index] ? blank + values[index] : "",
      ),
  });
}
