import { requestTrackingPermissionsAsync } from "expo-tracking-transparency";
import { AccessToken, LoginManager } from "react-native-fbsdk-next";
import type { AskProvider } from "./types";

export const askFacebook: AskProvider = async () => {
  // On an iPhone Facebook gives a token only to an app that may track. Androids don't ask.
  if (!(await requestTrackingPermissionsAsync()).granted) return "refused";
  const { isCancelled } = await LoginManager.logInWithPermissions(["public_profile", "email"]);
  if (isCancelled) return null;
  const { accessToken = null, ...facts } = (await AccessToken.getCurrentAccessToken()) ?? {};
  return { token: accessToken, facts };
};
