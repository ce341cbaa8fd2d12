import { Router } from "express";
import { Refusal } from "../Refusal";
import { PASSWORD, type World } from "../world/world";
import { meOf } from "./me";
import { passwordOf } from "./passwords";
import { findByEmail } from "./personOf";
import { clientOf, startSession } from "./sessions";

const STAFF_MEMBER = 901;

/** A worker signs in to one app, the user of a business to the other. */
export function signIn(world: World) {
  const router = Router();

  router.post("/login", (request, response) => {
    const client = clientOf(request);
    const { email = "", password } = request.body ?? {};
    const person = findByEmail(world, client, email);
    if (!person || password !== passwordOf(world, person.id))
      throw new Refusal(401, "Wrong email or password.");
    startSession(world, client, person.id, response);
    response.json(meOf(world, client, person.id, request.query.expand));
  });

  /** A staff member acts as somebody, whose email is the token here. */
  router.post("/impersonation/token", (request, response) => {
    const client = clientOf(request);
    const person = findByEmail(world, client, request.body.token);
    if (request.get("X-Kelvo-Password") !== PASSWORD) throw new Refusal(403, "Wrong password.");
    if (!person) throw new Refusal(404, "This link is for nobody here.");
    startSession(world, client, person.id, response);
    response.json({ userId: person.id, impersonatorId: STAFF_MEMBER });
  });

  return router;
}
