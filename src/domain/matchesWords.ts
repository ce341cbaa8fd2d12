/** "Joe's Café-Bar" is "joes cafe bar". */
const reduce = (text: string) =>
  text
    .normalize("NFD")
    .replace(/[\p{M}'’]/gu, "")
    .replace(/(\p{Ll})(?=\p{Lu})|(\p{L})(?=\p{N})|(\p{N})(?=\p{L})/gu, "$& ")
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .join(" ");

/** Whether a name holds what was typed, whatever its accents, apostrophes and capitals. */
export const matchesWords = (name: string, typed: string) => reduce(name).includes(reduce(typed));
