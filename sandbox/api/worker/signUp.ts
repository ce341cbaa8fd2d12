import { Router } from "express";
import { Refusal } from "../../Refusal";
import { rememberReferrer } from "../../world/social/network";
import { addWorker } from "../../world/worker/workers";
import type { World } from "../../world/world";
import { meOf } from "../me";
import { onlyFor, startSession } from "../sessions";

/** How a Pro starts. No session is needed. */
export function workerSignUp(world: World) {
  const router = Router();

  router.post("/users/new", (request, response) => {
    const { password, referredByCode, ...body } = request.body;
    const user = addWorker(world, { ...body, phoneVerified: false });
    rememberReferrer(world, user.id, referredByCode);
    if (password) world.passwords.set(user.id, password);
    startSession(world, "work-app", user.id, response);
    response.json(user);
  });

  /** The token of another service is the email address here. Apple sends more than that. */
  router.post("/auth/social", (request, response) => {
    const { socialToken } = request.body;
    const known = socialToken.email ?? socialToken;
    const user = world.workers.find(({ email }) => email === known);
    if (!user) throw new Refusal(404, "Nobody here has this account.");
    startSession(world, "work-app", user.id, response);
    response.json(meOf(world, "work-app", user.id, request.query.expand));
  });

  return onlyFor("work-app", router);
}
