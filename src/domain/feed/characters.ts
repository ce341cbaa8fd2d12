// Phones have no Intl.Segmenter. Two letters make a flag; accents, skin tones and what a joiner adds
// belong to the character before them.
const character =
  /(?:[\u{1f1e6}-\u{1f1ff}]{2}|.)(?:[\u0300-\u036f\u20d0-\u20ff\ufe00-\ufe0f\u{1f3fb}-\u{1f3ff}]|\u200d.)*/gsu;

/** The number of characters as a reader counts them: an emoji or an accented letter is one. */
export const visibleLength = (text: string) => text.match(character)?.length ?? 0;

/** The beginning of a text, up to this length. No emoji is cut in two. */
export function beginningOf(text: string, length: number) {
  if (text.length <= length) return text;
  let end = 0;
  for (const [one] of text.matchAll(character)) {
    if (end + one.length > length) break;
    end += one.length;
  }
  return text.slice(0, end);
}
