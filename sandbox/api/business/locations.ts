/*
 * Lists, adds and changes the locations of a business, and serves the shifts, preferences and
 * attire that belong to each of them. Answers about a location pass through withCounts, which adds
 * derived fields without storing them. Coordinates come from the address through pointOf, both
 * when a location is added and when its address changes.
 */
import { Router } from "express";
import { CUSTOM_ATTIRE_NAME } from "#/domain/constants/booking";
import type { Location } from "#/domain/records/organization";
import { at } from "#/domain/time/instant";
import { pageOf } from "../../query";
import { Refusal } from "../../Refusal";
import { addLocation, marketOf } from "../../world/business/businesses";
import { businessShift } from "../../world/business/shiftView";
import { attiresOf, pastProsOf } from "../../world/business/sites";
import { nextId } from "../../world/nextId";
import { findPlace } from "../../world/places";
import { types } from "../../world/vocabulary";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** The locations of a business, and what it can choose for the shifts there. */
export function locations(world: World) {
  const router = Router();

  // Every location gets the full list of roles, and the past pros are counted anew for each
  // answer.
  const withCounts = (location: Location) => ({
    ...location,
    roles: types.Role.map(({ value }) => ({ roleValue: value })),
    pastProsCount: pastProsOf(world, location.id).length,
  });

  /** Where the map has it. */
  function pointOf(address = "") {
    // An address that is not found gives null for both coordinates.
    const { lat = null, lng = null } = findPlace(address) ?? {};
    return { locationLatitude: lat, locationLongitude: lng };
  }

  function findLocation(id: unknown) {
    const location = world.locations.find((one) => one.id === Number(id));
    if (!location) throw new Refusal(404, "This location does not exist.");
    return location;
  }

  router
    .route("/organizations/:organizationId/locations")
    .get((request, response) => {
      const own = world.locations.filter(
        ({ organizationId }) => organizationId === Number(request.params.organizationId),
      );
      response.json(
        own.map((location) => ({
          ...withCounts(location),
          ...(request.query.expand === "billingAccount" && {
            billingAccount: world.billing.accounts.find(
              ({ id }) => id === location.billingAccountId,
            ),
          }),
        })),
      );
    })
    .post((request, response) => {
      const organizationId = Number(request.params.organizationId);
      const { body } = request;
      // The order of the spreads matters: coordinates looked up from the address replace any in
      // the body, and the business comes from the path.
      const location = addLocation(world, { ...body, ...pointOf(body.address), organizationId });
      const user = world.orgUsers.find(({ id }) => id === sessionOf(response).userId);
      // Whoever adds a location also becomes one of its people, through a new array with the id at
      // the end.
      if (user) user.locationIds = [...user.locationIds, location.id];
      response.json(withCounts(location));
    });

  router.get("/locations/:locationId", (request, response) => {
    response.json(withCounts(findLocation(request.params.locationId)));
  });

  router.put("/locations/:locationId/update", (request, response) => {
    const location = findLocation(request.params.locationId);
    // The list can embed the whole billing account in a location, so it is taken out here and not
    // stored when a client sends the record back.
    const { billingAccount, ...body } = request.body;
    const updated_at = new Date().toISOString();
    // The market is worked out again only if a state is sent, and its fields win over the body.
    // Without a state, Object.assign skips the empty value.
    Object.assign(location, body, body.state && marketOf(body.state), { updated_at });
    // Without this condition, an update that leaves out the address would look up an empty one
    // instead of keeping the stored coordinates.
    if (body.address) Object.assign(location, pointOf(body.address));
    response.json(withCounts(location));
  });

  router.get("/locations/:locationId/shifts", (request, response) => {
    // filter returns a new array, so sorting it does not reorder world.shifts. The latest change
    // comes first, and on a tie the higher id: 9 before 4.
    const latest = world.shifts
      .filter(({ locationId }) => locationId === Number(request.params.locationId))
      .sort((one, other) => at(other.updated_at) - at(one.updated_at) || other.id - one.id);
    response.json(pageOf(latest, request.query, 20).map((shift) => businessShift(world, shift)));
  });

  router
    .route("/locations/:locationId/preferences")
    .get((request, response) => {
      // A location without stored preferences answers with an empty list. Otherwise { a: "1" }
      // becomes [{ key: "a", value: "1" }].
      const kept = world.sites.preferences[Number(request.params.locationId)] ?? {};
      response.json(Object.entries(kept).map(([key, value]) => ({ key, value })));
    })
    .put((request, response) => {
      const { preferences } = world.sites;
      const id = Number(request.params.locationId);
      // Values are kept as text, so true is stored as "true".
      const texts = Object.entries(request.body.preferences).map(([key, value]) => [
        key,
        String(value),
      ]);
      // Merges by key: what the request does not mention stays as it was.
      preferences[id] = { ...preferences[id], ...Object.fromEntries(texts) };
      response.json({});
    });

  router
    .route("/locations/:locationId/roles/:role/attire")
    .get(({ params }, response) => {
      response.json(attiresOf(world, Number(params.locationId), Number(params.role)));
    })
    .put(({ params, body }, response) => {
      const { customAttires } = world.sites;
      const [locationId, role] = [Number(params.locationId), Number(params.role)];
      // There is one custom attire for a location and role. A second request rewrites its
      // description and keeps its id, so series that refer to that id still find it.
      const known = customAttires.find((one) => one.locationId === locationId && one.role === role);
      if (known) known.description = body.description;
      else {
        const { description } = body;
        const id = nextId(world, "attire");
        customAttires.push({ id, name: CUSTOM_ATTIRE_NAME, description, locationId, role });
      }
      response.json(attiresOf(world, locationId, role));
    });

  return router;
}
