import { settings } from "../build/configuration";

/** Without a key the service's client isn't loaded. */
const branch: typeof import("react-native-branch").default | undefined =
  settings.SERVICE_KEYS.BRANCH === undefined ? undefined : require("react-native-branch").default;

/** A short link that leads to the app, or first to its store. The app learns the code of the inviter. */
export async function makeReferralLink(ref: string): Promise<string> {
  if (!branch) throw new Error("The links have no key.");
  const invitation = await branch.createBranchUniversalObject("referral", {
    contentMetadata: { customMetadata: { ref } },
  });
  const { url } = await invitation.generateShortUrl();
  return url;
}
