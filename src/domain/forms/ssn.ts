/** Puts the dashes into a social security number while it is typed: "123-45-6789". */
export const formatSSN = (text: string) =>
  text
    .replace(/\D/g, "")
    .replace(/^(\d{3})(\d)/, "$1-$2")
    .replace(/^(\d{3}-\d{2})(\d)/, "$1-$2")
    .slice(0, 11);

export const unformatSSN = (text: string) => text.replaceAll("-", "");
