/*
 * Turns a link into navigation within the worker app. Keys that need fixed parameters or a value
 * in the store have their own case; the others go through routeOf, and where that finds no route,
 * nothing opens.
 */
import {
  ADD_WORK_HISTORY_SCENE_KEY,
  CONNECTIONS_PENDING_INVITES_SCENE_KEY,
  FEED_SCENE_KEY,
  GROUPS_SCENE_KEY,
  HIRING_SCENE_KEY,
  REFERRAL_SCENE_KEY,
} from "#/domain/constants/links";
import { type AppLink, routeOf } from "#/navigation/appLinks";
import { isInFront, navigate, navigateTo } from "#/navigation/navigation";
import type { Dispatch } from "#/state/dispatch";
import { NavigationActions } from "#/state/worker/navigation";

/** Opens what a link names. */
export function openWorkerLink(link: AppLink, dispatch: Dispatch) {
  const { key, query } = link;
  // Query values are text, so "2" becomes 2. A link without a tab counts as 0.
  const tab = Number(query.tab ?? 0);
  switch (key) {
    case "offers":
      dispatch(NavigationActions.setTempFilterParams(query as Record<string, string>));
      return navigateTo("GigsEntry");
    case CONNECTIONS_PENDING_INVITES_SCENE_KEY:
      return navigate("ConnectionsInbox", { defaultTab: tab });
    case HIRING_SCENE_KEY:
      navigateTo("Hiring");
      dispatch(NavigationActions.setHiringTab(tab));
      return;
    case REFERRAL_SCENE_KEY:
      return navigate("Referrals");
    case FEED_SCENE_KEY:
      return navigate("FeedHome", { initialTab: 0 });
    case GROUPS_SCENE_KEY:
      return navigate("FeedHome", { initialTab: 1 });
    default: {
      // A job that is half typed there stays.
      if (key === ADD_WORK_HISTORY_SCENE_KEY && isInFront("MemberExperience")) return;
      // A work history link comes through here too, unless MemberExperience is already in front.
      const route = routeOf(link);
      if (route) navigateTo(route.routeName, route.params);
    }
  }
}
