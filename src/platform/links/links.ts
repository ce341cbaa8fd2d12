import { Linking } from "react-native";

let isLaunchUrlTaken = false;

/**
 * The link that opened the app, if any. It comes once: whoever starts the app anew after a failure must not
 * land on the screen that has failed.
 */
export async function getLaunchUrl(): Promise<string | null> {
  if (isLaunchUrlTaken) return null;
  isLaunchUrlTaken = true;
  return Linking.getInitialURL();
}

/** For a window that has ended. Another link may open the next one, or the same again. */
export function forgetLaunchUrl() {
  isLaunchUrlTaken = false;
}

/** Calls back when a link opens the app while it runs. Returns an unsubscribe function. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string) => Linking.canOpenURL(url);
export const openUrl = (url: string) => Linking.openURL(url);
