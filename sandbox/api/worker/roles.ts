/*
 * Builds the routes for a Pro's roles, wished roles and equipment, and for the tools that roles
 * call for. The three lists behave alike, so a table of path, field and entry key drives one loop.
 * Changes are written to the user object that workerOf finds in the world.
 */
import { Router } from "express";
import { types } from "../../world/vocabulary";
import { toolsFor } from "../../world/worker/tools";
import type { World } from "../../world/world";
import { workerOf } from "./workerOf";

/** The roles and tools of a Pro. */
export function roles(world: World) {
  const router = Router();

  router.get("/me/roles/equipment/available", (_request, response) => {
    response.json(toolsFor(types.Role.map(({ value }) => value)));
  });
  router.get("/me/equipment/required", (_request, response) => {
    const { userRoles } = workerOf(world, response);
    response.json(toolsFor((userRoles ?? []).map(({ role }) => role)));
  });

  /** Each list has entries such as {role: 110}. */
  const lists = [
    ["roles", "userRoles", "role"],
    ["roles_desired", "userRolesDesired", "role"],
    ["equipment", "equipment", "equipment"],
  ] as const;
  for (const [path, list, name] of lists) {
    router.get(`/me/${path}`, (_request, response) => {
      response.json(workerOf(world, response)[list] ?? []);
    });

    // Any HTTP method lands here: DELETE takes the value out, and the others put it in.
    router.all(`/me/${path}/:value`, (request, response) => {
      const user = workerOf(world, response);
      const value = Number(request.params.value);
      const entries: Record<string, number>[] = user[list] ?? [];
      // The value is dropped before it is added, so repeating a request leaves one entry. With
      // [{role: 110}], putting 110 gives the same list and deleting it gives an empty one.
      const others = entries.filter((entry) => entry[name] !== value);
      const changed = request.method === "DELETE" ? others : [...others, { [name]: value }];
      Object.assign(user, { [list]: changed });
      response.json({});
    });
  }

  return router;
}
