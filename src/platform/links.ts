import { Linking } from "react-native";

/** The address that opened the app, if one did. In the browser that is the page's own. */
export const getLaunchUrl = () => Linking.getInitialURL();

/** Tells of addresses that open the app while it runs. Gives back the way to stop. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}

export const canOpenUrl = (url: string) => Linking.canOpenURL(url);
export const openUrl = (url: string) => Linking.openURL(url);
