/** Without accents and apostrophes, which every keyboard writes in its own way. */
const simplify = (text: string) => text.normalize("NFD").replace(/[\p{M}'’]/gu, "");

/** "Joe's Café-Bar" is "joes cafe bar". */
const reduce = (text: string) =>
  simplify(text)
    .replace(/(\p{Ll})(?=\p{Lu})|(\p{L})(?=\p{N})|(\p{N})(?=\p{L})/gu, "$& ")
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .join(" ");

/** Whether a name holds what was typed, whatever its accents, apostrophes and capitals. */
export const matchesWords = (name: string, typed: string) => reduce(name).includes(reduce(typed));

/** The same letter by letter, for a search while somebody types: "mcd" finds "McDonald". */
export const matchesLetters = (name: string, typed: string) =>
  simplify(name).toLowerCase().includes(simplify(typed).toLowerCase().trim());
