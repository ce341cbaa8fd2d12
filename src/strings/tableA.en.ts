/**
 * Gives the table its English texts, which the Spanish ones are checked against.
 */
export const english = {
  lang: "en-US",
};
