/*
 * Answers GET `/outside/:app` with the notices, links and places that can be sent to one of the
 * two apps. Notices and links are gathered from the exports of `features`; one without `notices`
 * or `links` adds nothing. The user is looked up anew for each request, so the notices follow the
 * latest session.
 */
import { Router } from "express";
import type { World } from "../world/world";
import { DOWNTOWN } from "./device";
import { type App, LINK_HOST } from "./feature";
import * as features from "./features";

/** What the outside can send to an app: notifications and links of all features, and places. */
export function outsideOf(world: World) {
  const { workers, orgUsers, locations, sessions } = world;

  /** Who uses the app now, or else the first who could. */
  function userOf(app: App): number {
    const client = app === "worker" ? "work-app" : "book-app";
    // A Map keeps the order of insertion, so the last match is the session that was added last.
    const session = [...sessions.values()].findLast((one) => one.client === client);
    return session?.userId ?? (app === "worker" ? workers : orgUsers)[0]?.id ?? 0;
  }

  return Router().get("/outside/:app", (request, response) => {
    const app = request.params.app === "worker" ? "worker" : "business";
    const userId = userOf(app);
    const all = Object.values(features);
    const notices = all.flatMap((feature) => feature.notices?.(world, app, userId) ?? []);
    const links = all.flatMap((feature) => feature.links?.(world, app) ?? []);
    const somebody = (app === "worker" ? workers : orgUsers).at(-1);
    links.push(`impersonate?token=${somebody?.email}`);
    const places = locations.map(({ name, locationLatitude: lat, locationLongitude: lng }) => ({
      name,
      lat,
      lng,
    }));
    // The id is set after the spread and so wins over one in `data`; the first notice gets
    // `notice-1`.
    response.json({
      notices: notices.map(({ data, ...notice }, i) => ({
        ...notice,
        data: { ...data, id: `notice-${i + 1}` },
      })),
      links: links.map((link) => `${LINK_HOST}/${link}`),
      places: [{ name: "Downtown", ...DOWNTOWN }, ...places],
    });
  });
}
