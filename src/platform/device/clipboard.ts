import { setStringAsync } from "expo-clipboard";

/** Tells whether it worked. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
