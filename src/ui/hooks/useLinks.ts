import { useEffect, useRef } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { type AppLink, parseAppLink } from "#/navigation/appLinks";
import { onBranchSession } from "#/platform/branch";
import { getLaunchUrl, onUrl } from "#/platform/links";

let isLaunchLinkTaken = false;

/** The link that opened the app is followed once, by whichever screen asks first. */
async function takeLaunchLink(): Promise<string | null> {
  if (isLaunchLinkTaken) return null;
  isLaunchLinkTaken = true;
  return getLaunchUrl();
}

/** Follows the link that opened the app, and those that are tapped while it runs. */
export function useLinks(follow: (link: AppLink) => void) {
  const latest = useRef(follow);
  latest.current = follow;
  useEffect(() => {
    function open(url: unknown) {
      const link = typeof url === "string" ? parseAppLink(url) : null;
      if (link) latest.current(link);
    }
    takeLaunchLink().then(open);
    const subscriptions = [
      onUrl(open),
      onBranchSession((params) => {
        if (!params["+clicked_branch_link"]) return;
        open(params["~referring_link"]);
        KelvoAnalytics.track("branchLinkParams", { params: withoutToken(params) });
      }),
    ];
    return () => {
      for (const end of subscriptions) end();
    };
  }, []);
}

/** The link of an impersonation carries the key to somebody's account. */
function withoutToken(params: Record<string, unknown>) {
  const isSecret = (value: unknown) => typeof value === "string" && value.includes("token=");
  return Object.fromEntries(
    Object.entries(params).filter(([name, value]) => name !== "token" && !isSecret(value)),
  );
}
