/*
 * Lists the Pros who have worked with a location, keeps its favorites and blacklist, and counts
 * the Pros for a role. Both lists share world.sites.relationships, where an entry is told apart by
 * kind, location and Pro, and the loop gives each kind the same two routes.
 */
import { Router } from "express";
import { isRelated, pastProsOf } from "../../world/business/sites";
import { everybody } from "../../world/social/people";
import type { World } from "../../world/world";

/** The Pros that a location knows, prefers or blocks. */
export function relationships(world: World) {
  const router = Router();

  router.get("/locations/:locationId/relationships/workers", (request, response) => {
    const locationId = Number(request.params.locationId);
    const past = pastProsOf(world, locationId);
    // The answer follows the order of everybody, and a past id that isn't found there drops out.
    const pros = everybody(world).filter(({ id }) => past.includes(id));
    response.json(
      pros.map(({ id, firstName, lastName, photoUrl }) => ({
        userId: id,
        ...{ firstName, lastName, photoUrl },
        relationships: { FAVORITE: isRelated(world, "favorites", locationId, id) },
      })),
    );
  });

  for (const kind of ["favorites", "blacklist"] as const) {
    const of = (locationId: string) =>
      world.sites.relationships.filter(
        (one) => one.kind === kind && one.locationId === Number(locationId),
      );

    // Entries that were switched off are listed too, so the reader has to look at active.
    router.get(`/locations/:locationId/relationships/${kind}/list`, (request, response) => {
      response.json(
        of(request.params.locationId).map(({ userId, active }) => ({ userId, active })),
      );
    });

    router.post(`/locations/:locationId/relationships/${kind}`, (request, response) => {
      const { userId, active } = request.body;
      const locationId = Number(request.params.locationId);
      // Switching off keeps the entry with active false, and switching on again reuses it, so
      // these updates add no duplicates. The two kinds are independent: blocking a Pro doesn't
      // remove the favorite.
      const known = of(request.params.locationId).find((one) => one.userId === userId);
      if (known) known.active = active;
      else world.sites.relationships.push({ locationId, userId, kind, active });
      response.json({ userId, active });
    });
  }

  router.get("/locations/:locationId/worker_counts", (request, response) => {
    const locationId = Number(request.params.locationId);
    const role = Number(request.query.role);
    const able = world.workers.filter(({ userRoles }) =>
      userRoles?.some((one) => one.role === role),
    );
    const past = pastProsOf(world, locationId);
    const isFavorite = ({ id }: { id: number }) => isRelated(world, "favorites", locationId, id);
    // A favorite who is also a past Pro counts once. With 3 favorites and 4 past Pros, 2 of them
    // in both groups, the counts are 3 and 5.
    response.json({
      favoritesCount: able.filter(isFavorite).length,
      favoritesAndPastProsCount: able.filter((pro) => isFavorite(pro) || past.includes(pro.id))
        .length,
    });
  });

  return router;
}
