import { Router } from "express";
import { Refusal } from "../Refusal";
import type { World } from "../world/world";
import { meOf } from "./me";
import { passwordOf } from "./passwords";
import { clientOf, startSession } from "./sessions";

/** A worker signs in to one app, the user of a business to the other. */
export function signIn(world: World) {
  const router = Router();
  router.post("/login", (request, response) => {
    const client = clientOf(request);
    const { email = "", password } = request.body ?? {};
    const people = client === "work-app" ? world.workers : world.orgUsers;
    const person = people.find((one) => one.email === String(email).toLowerCase());
    if (!person || password !== passwordOf(world, person.id))
      throw new Refusal(401, "Wrong email or password.");
    startSession(world, client, person.id, response);
    response.json(meOf(world, client, person.id, request.query.expand));
  });
  return router;
}
