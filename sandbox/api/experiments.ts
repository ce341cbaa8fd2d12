/*
 * Looks up one experiment by name and returns just the properties listed in the out query.
 */
import { Router } from "express";
import type { ExperimentName } from "#/domain/constants/experiments";
import { listOf } from "../query";
import type { World } from "../world/world";

/** The experiments service: the wanted properties of one experiment. */
export function experiments(world: World) {
  const router = Router();
  router.get("/api/experiment/:name", (request, response) => {
    const name = request.params.name as ExperimentName;
    const experiment: Record<string, unknown> = world.experiments[name] ?? {};
    const wanted = listOf(request.query.out);
    // An unknown experiment or property gives null, so every wanted name is present in the answer.
    response.json(Object.fromEntries(wanted.map((name) => [name, experiment[name] ?? null])));
  });
  return router;
}
