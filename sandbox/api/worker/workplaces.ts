/*
 * Builds the routes that list the places where a Pro has worked and keep their favorites.
 * Favorites are one shared list, with at most one record added here per user and location.
 * Unmarking a place keeps its record and sets active to false.
 */
import { Router } from "express";
import { nextId } from "../../world/nextId";
import { isFavoritePlace } from "../../world/worker/openGigs";
import { workedBy } from "../../world/worker/payments";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** Where Pros have worked, and which of these places they like. */
export function workplaces(world: World) {
  const router = Router();
  const { favorites } = world.pros;

  router.get("/me/workplaces", (_request, response) => {
    const { userId } = sessionOf(response);
    // A place repeats here for each shift worked there. The reply still lists it once, because the
    // locations are filtered and these ids are just looked up.
    const worked = workedBy(world, userId).map(({ locationId }) => locationId);
    response.json({
      locations: world.locations
        .filter(({ id }) => worked.includes(id))
        .map(({ id, organizationId, name }) => ({
          locationId: id,
          organizationId,
          locationName: name,
          relationships: isFavoritePlace(world, userId, id) ? { FAVORITE: true } : {},
        })),
    });
  });

  router.get("/me/relationships/favorites/list", (_request, response) => {
    const { userId } = sessionOf(response);
    // Records with active set to false are included.
    response.json(favorites.filter((one) => one.userId === userId));
  });

  router.post("/me/relationships/favorites", (request, response) => {
    const { userId } = sessionOf(response);
    const { locationId, organizationId, active } = request.body;
    const known = favorites.find((one) => one.userId === userId && one.locationId === locationId);
    // The right side runs just for a new favorite, so a known one keeps its relationshipId and no
    // new id is drawn.
    const favorite = known ?? {
      relationshipId: nextId(world, "relationship"),
      userId,
      locationId,
      organizationId,
      active,
    };
    if (!known) favorites.push(favorite);
    // For a known record this is where active changes. The object is the one in the list, so
    // nothing has to be put back.
    response.json(Object.assign(favorite, { active }));
  });

  return router;
}
