/** The language that the user prefers, without its region: "es", "en", "fr". */
export const deviceLanguage = navigator.language.split("-")[0] ?? "en";
