import { useEffect, useRef } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { withoutSecrets } from "#/analytics/withoutSecrets";
import { type AppLink, parseAppLink } from "#/navigation/appLinks";
import { type BranchParams, onBranchSession } from "#/platform/links/branch";
import { getLaunchUrl, onUrl } from "#/platform/links/links";

let isLaunchLinkTaken = false;

/** The link that opened the app is followed once, by whichever screen asks first. */
async function takeLaunchLink(): Promise<string | null> {
  if (isLaunchLinkTaken) return null;
  isLaunchLinkTaken = true;
  return getLaunchUrl();
}

/**
 * Follows the link that opened the app, and those that are tapped while it runs. Where somebody can
 * sign up, a link that brings a referral counts as that and opens nothing.
 */
export function useLinks(
  follow: (link: AppLink) => void,
  takeReferral?: (params: BranchParams) => void,
) {
  const latest = useRef({ follow, takeReferral });
  latest.current = { follow, takeReferral };
  useEffect(() => {
    function open(url: unknown) {
      const link = typeof url === "string" ? parseAppLink(url) : null;
      if (link) latest.current.follow(link);
    }
    takeLaunchLink().then(open);
    const subscriptions = [
      onUrl(open),
      onBranchSession((params) => {
        const isClicked = Boolean(params["+clicked_branch_link"]);
        const { takeReferral: take } = latest.current;
        if (take && params.ref && (isClicked || params["+is_first_session"])) return take(params);
        if (!isClicked) return;
        open(params["~referring_link"]);
        KelvoAnalytics.track("branchLinkParams", { params: withoutSecrets(params) });
      }),
    ];
    return () => {
      for (const end of subscriptions) end();
    };
  }, []);
}
