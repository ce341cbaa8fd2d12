import { settings } from "../build/configuration";

/** What brought somebody to the app: a link, with its campaign and its own parameters. */
export type BranchParams = Record<string, unknown>;

/** Without a key the service's client isn't loaded. */
const branch: typeof import("react-native-branch").default | undefined =
  settings.SERVICE_KEYS.BRANCH === undefined ? undefined : require("react-native-branch").default;

/** Of the latest session. */
export const getReferringParams = async (): Promise<BranchParams> =>
  (await branch?.getLatestReferringParams()) ?? {};

/** Of the link that led to the install. */
export const getInstallParams = async (): Promise<BranchParams> =>
  (await branch?.getFirstReferringParams()) ?? {};

/** Calls back for each session that the service opens. Returns an unsubscribe function. */
export function onBranchSession(listener: (params: BranchParams) => void): () => void {
  if (!branch) return () => {};
  return branch.subscribe({
    onOpenComplete({ error, params }) {
      if (error) console.error("Error from Branch:", error);
      else if (params) listener(params);
    },
  });
}

/** A short link that leads to the app, or first to its store. The app learns the code of the inviter. */
export async function makeReferralLink(ref: string): Promise<string> {
  if (!branch) throw new Error("The link service has no key.");
  const invitation = await branch.createBranchUniversalObject("referral", {
    contentMetadata: { customMetadata: { ref } },
  });
  const { url } = await invitation.generateShortUrl();
  return url;
}
