/*
 * Turns a link into a route name with its params. `getRouteFromAppLink` checks the host, lets
 * `parseAppLink` split the link and `routeOf` choose the screen, then reports the result to
 * analytics. A link that leads to no screen gives null and is not reported.
 */
import { nanoid } from "@reduxjs/toolkit";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import {
  ADD_WORK_HISTORY_SCENE_KEY,
  DEEP_LINK_ACTIONS,
  FEED_DETAIL_SCENE_KEY,
  FEED_POST_DETAIL_SCENE_KEY,
  HIRING_SCENE_KEY,
  POSITION_DETAILS_SCENE_KEY,
} from "#/domain/constants/links";
import { settings } from "#/platform/build/configuration";
import type { RouteName, RouteParams } from "./routes";

export type AppLink = { key: string; query: Partial<Record<string, string>> };

/** Only the last piece of a link counts: it says what to open, and its query with what. */
export function parseAppLink(url: string): AppLink | null {
  // A link that ends in "/abc?id=7" gives the key "abc" and the query { id: "7" }. One that ends
  // in "/" has an empty key and gives null.
  const [key = "", query = ""] = url.slice(url.lastIndexOf("/") + 1).split("?");
  return key ? { key, query: Object.fromEntries(new URLSearchParams(query)) } : null;
}

/**
 * A union with one member for each route, so a check of `routeName` also narrows `params`, as the
 * switch in `describe` needs.
 */
export type AppLinkRoute = {
  [Name in RouteName]: { routeName: Name; params: RouteParams[Name] };
}[RouteName];

/** The screen behind a link on one of the app's own hosts, or null. */
export function getRouteFromAppLink(url: string): AppLinkRoute | null {
  // Split at "/", a full link gives the scheme, an empty piece and then the host, hence index 2.
  const isOurs = [settings.LINK_HOST, settings.TEST_LINK_HOST].includes(url.split("/")[2] ?? "");
  const link = isOurs ? parseAppLink(url) : null;
  const route = link && routeOf(link);
  if (!route) return null;
  feedAnalytics.analyticsTrack.branchLinkPressed({ url, ...describe(route) });
  return route;
}

/** What reports say about the screen behind a link. */
function describe({ routeName: route, params }: AppLinkRoute) {
  switch (route) {
    case "PositionDetails":
      return { route, position_id: params.position.id };
    case "FeedPostDetail": {
      // `belongsTo` is left out of the report, and the ids go in.
      const { belongsTo, ...ids } = params;
      return { route, ...ids };
    }
    case "ProProfile":
      return { route: "MemberExperience" };
    default:
      return { route, ...params };
  }
}

export function routeOf({ key, query }: AppLink): AppLinkRoute | null {
  // A link without these still gets its route, with empty strings in their place.
  const { feed_group: feedGroup = "", feed_name: feedName = "" } = query;
  switch (key) {
    case POSITION_DETAILS_SCENE_KEY: {
      // A missing id parses to NaN and opens nothing, while "12abc" is read as 12.
      const id = Number.parseInt(query.position_id ?? "", 10);
      if (Number.isNaN(id)) return null;
      return {
        routeName: "PositionDetails",
        params: { position: { id }, hiringStage: "POSITION_OPEN", tempId: nanoid() },
      };
    }
    case FEED_DETAIL_SCENE_KEY:
      return {
        routeName: "FeedDetail",
        params: { feedGroup, feedName },
      };
    case FEED_POST_DETAIL_SCENE_KEY: {
      const { id: postId = "", comment_id: selectedCommentId } = query;
      return {
        routeName: "FeedPostDetail",
        params: { feedGroup, feedName, postId, selectedCommentId, belongsTo: "timeline" },
      };
    }
    case HIRING_SCENE_KEY:
      return { routeName: "Hiring", params: undefined };
    case ADD_WORK_HISTORY_SCENE_KEY:
      return {
        routeName: "ProProfile",
        params: { initialAction: DEEP_LINK_ACTIONS.ADD_EXPERIENCE },
      };
    default:
      return null;
  }
}
