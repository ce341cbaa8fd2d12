/**
 * For the `lineHeight` of a text that wraps. An iPhone leaves out the last line where rounding makes the text
 * a hair too low. Lines that are a hundredth lower leave it room.
 */
export const wrapped = (lineHeight: number) => lineHeight - 0.01;
