import { AccessToken, LoginManager } from "react-native-fbsdk-next";
import type { AskProvider } from "./types";

export const askFacebook: AskProvider = async () => {
  const { isCancelled } = await LoginManager.logInWithPermissions(["public_profile", "email"]);
  if (isCancelled) return null;
  const { accessToken = null, ...facts } = (await AccessToken.getCurrentAccessToken()) ?? {};
  return { token: accessToken, facts };
};
