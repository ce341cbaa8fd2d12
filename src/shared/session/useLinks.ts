import { useEffect, useEffectEvent } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { withoutSecrets } from "#/analytics/withoutSecrets";
import { type AppLink, parseAppLink, routeOf } from "#/navigation/appLinks";
import type { BranchParams } from "#/platform/links/branch";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { takeLinks, type WaitingLink } from "#/state/util";

/**
 * Follows the links that wait. One for which `follow` returns false goes on waiting, for the screen that
 * knows it. Where somebody can sign up, a link that brings a referral counts as that and opens nothing.
 */
export function useLinks(
  follow: (link: AppLink) => unknown,
  takeReferral?: (params: BranchParams) => void,
) {
  const dispatch = useAppDispatch();
  const links = useSharedState(({ util }) => util.links);

  const take = useEffectEvent(({ url, params, isKnown }: WaitingLink) => {
    if (takeReferral && params?.ref) {
      takeReferral(params);
      return true;
    }
    const link = url && !isKnown ? parseAppLink(url) : null;
    if (link && follow(link) === false) {
      // An invitation says so itself. What the service tells of it can be lost while the app starts.
      if (!takeReferral || !link.query.ref) return false;
      takeReferral({ ref: link.query.ref });
      // A job or a group that it names, too, opens after the sign-in.
      if (routeOf(link)) return false;
    }
    if (url && params) KelvoAnalytics.track("branchLinkParams", { params: withoutSecrets(params) });
    return true;
  });

  useEffect(() => {
    if (links.length === 0) return;
    // The navigators have to know of this screen first. Otherwise they open another one beside it.
    const timer = setTimeout(() => dispatch(takeLinks(take)));
    return () => clearTimeout(timer);
  }, [dispatch, links]);
}
