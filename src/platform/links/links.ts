import { Linking } from "react-native";

/** The link that opened the app, if any. In the browser it is the page address. */
export const getLaunchUrl = () => Linking.getInitialURL();

/** Calls back when a link opens the app while it runs. Returns an unsubscribe function. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string) => Linking.canOpenURL(url);
export const openUrl = (url: string) => Linking.openURL(url);
