/*
 * Builds the routes by which someone becomes a Pro or signs in through another service. Both kinds
 * of sign-up run through create, which adds the user, notes the referrer, keeps the password and
 * starts the session, in that order because the later steps need the new user's id. The social
 * route just looks up an existing worker.
 */
import { type Request, type Response, Router } from "express";
import type { User } from "#/domain/records/user";
import { Refusal } from "../../Refusal";
import { rememberReferrer } from "../../world/social/network";
import { addWorker, newPro } from "../../world/worker/workers";
import type { World } from "../../world/world";
import { meOf } from "../me";
import { findSession, onlyFor, startSession } from "../sessions";

/** How a Pro starts. No session is needed. */
export function workerSignUp(world: World) {
  const router = Router();

  function create({ body }: Request, response: Response, more: Partial<User> = {}) {
    // The password and the referral code are split off so that they don't end up in the user
    // record.
    const { password, referredByCode, ...known } = body;
    // Later fields win: what the caller passes overrides the body, and phoneVerified starts as
    // false whatever was sent.
    const user = addWorker(world, { ...known, ...more, phoneVerified: false });
    rememberReferrer(world, user.id, referredByCode);
    if (password) world.passwords.set(user.id, password);
    startSession(world, "work-app", user.id, response);
    return user;
  }

  router.post("/users/new", (request, response) => {
    response.json(create(request, response));
  });

  /** With a session, this user becomes a Pro. */
  router.put("/me/worker", (request, response, next) => {
    // With a session the request is passed on to a later handler, and no second user is created.
    if (findSession(world, request)) return next();
    // The copy keeps this user's record apart from the shared newPro.
    const { id } = create(request, response, { worker: { ...newPro } });
    response.json(meOf(world, "work-app", id, request.query.expand));
  });

  /** The token of another service is the email address here. Apple sends more than that. */
  router.post("/auth/social", (request, response) => {
    const { socialToken } = request.body;
    // A text has no email property, so a plain token is used as it is.
    const known = socialToken.email ?? socialToken;
    const user = world.workers.find(({ email }) => email === known);
    if (!user) throw new Refusal(404, "Nobody here has this account.");
    startSession(world, "work-app", user.id, response);
    response.json(meOf(world, "work-app", user.id, request.query.expand));
  });

  return onlyFor("work-app", router);
}
