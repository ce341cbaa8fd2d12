import { useFonts as useExpoFonts } from "expo-font";
import { fontFiles } from "./fontFiles";

/** Whether texts can be drawn. An app without its fonts is better than none. */
export function useFonts(): boolean {
  const [areLoaded, failure] = useExpoFonts(fontFiles);
  return areLoaded || failure !== null;
}
