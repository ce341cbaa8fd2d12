import { Router } from "express";
import { Refusal } from "../../Refusal";
import type { World } from "../../world/world";
import type { Feature } from "../feature";

/** What others do on the way from an application to the first gig. */
function routes(world: World) {
  const router = Router();

  /** The e-signature service tells the servers. */
  router.post("/signed/:id", (request, response) => {
    const user = world.workers.find(({ id }) => id === Number(request.params.id));
    if (!user) throw new Refusal(404, "There is no such worker.");
    user.worker = { ...user.worker, w9Verified: true };
    response.json({});
  });

  return router;
}

export const onboarding: Feature = { routes };
