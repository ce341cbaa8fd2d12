import { Router } from "express";
import { listOf } from "../query";
import type { World } from "../world/world";

/** The experiments service: the wanted properties of one experiment. */
export function experiments(world: World) {
  const router = Router();
  router.get("/api/experiment/:name", (request, response) => {
    const experiment = world.experiments[request.params.name] ?? {};
    const wanted = listOf(request.query.out);
    response.json(Object.fromEntries(wanted.map((name) => [name, experiment[name] ?? null])));
  });
  return router;
}
