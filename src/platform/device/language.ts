import { getLocales } from "expo-localization";

/** The language that the user prefers, without its region: "es", "en", "fr". */
export const deviceLanguage = getLocales()[0]?.languageCode ?? "en";
