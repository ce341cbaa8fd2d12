/*
 * Signs in with Google, asking for the account each time. Null means that the sign-in brought no
 * data.
 */
import { GoogleSignin } from "@react-native-google-signin/google-signin";
import type { SocialAccount } from "./types";

export async function askGoogle(iosClientId: string): Promise<SocialAccount | null> {
  GoogleSignin.configure({ iosClientId, offlineAccess: false });
  // Otherwise the last account is taken without a question.
  await GoogleSignin.signOut();
  const { data } = await GoogleSignin.signIn();
  if (!data) return null;
  // The access token takes a second call, which needs the user signed in.
  const { accessToken: token } = await GoogleSignin.getTokens();
  return { token, facts: { user: data.user, scopes: data.scopes } };
}
