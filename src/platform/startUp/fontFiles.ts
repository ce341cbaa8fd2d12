/**
 * Gives each font family name the file that draws it; useFonts loads this same map on phones and
 * in browsers.
 */
const regular = require("@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf");
/**
 * Both Bebas names share this file, so the bold one has the same shapes.
 */
const narrow = require("@expo-google-fonts/bebas-neue/400Regular/BebasNeue_400Regular.ttf");

/** Open fonts, under the family names of the designs. */
export const fontFiles = {
  BebasNeueRegular: narrow,
  BebasNeueBold: narrow,
  "Proxima Nova": regular,
  "ProximaNova-Regular": regular,
  "ProximaNova-RegularIt": require("@expo-google-fonts/figtree/400Regular_Italic/Figtree_400Regular_Italic.ttf"),
  "ProximaNova-Semibold": require("@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf"),
  "ProximaNova-Bold": require("@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf"),
};
