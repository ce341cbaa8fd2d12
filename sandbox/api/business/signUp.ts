/*
 * Lets a business user open an account, either prefilled from an invitation or from scratch. The
 * invitation route creates the invited user on first use, and /users/new stores the user and the
 * password and then starts a session. Requests to /me without an invitation code pass on to a
 * later handler.
 */
import { randomUUID } from "node:crypto";
import { Router } from "express";
import { outside } from "../../outside/site";
import { addOrgUser } from "../../world/business/team";
import type { WorldOrgUser } from "../../world/records/business";
import { rememberReferrer } from "../../world/social/network";
import type { World } from "../../world/world";
import { findByEmail } from "../personOf";
import { onlyFor, startSession } from "../sessions";

/** Whom Dana has invited: they have an account, and never had a password. */
const invited = {
  firstName: "Gil",
  lastName: "Amado",
  email: "gil@example.com",
  phone: "+14155550204",
};

/** How a business starts. No session is needed. */
export function businessSignUp(world: World) {
  const router = Router();

  router.get("/me", (request, response, next) => {
    if (!request.query.c) return next();
    if (!findByEmail(world, "book-app", invited.email)) {
      const { organizations } = findByEmail(world, "book-app", "dana@example.com") as WorldOrgUser;
      const { id } = addOrgUser(world, { ...invited, organizations });
      // Without a stored password, passwordOf would fall back to the common PASSWORD, and the
      // invited user could sign in with it.
      world.passwords.set(id, randomUUID());
    }
    response.json({ ...invited, referredByCode: "DANA20" });
  });

  router.get("/terms/organization", (_request, response) => {
    response.json({ s3Url: `${outside}terms.pdf` });
  });

  router.post("/users/new", (request, response) => {
    // The password and the referral code are taken out so that they don't end up in the user
    // record.
    const { password, referredByCode, ...user } = request.body;
    const { id } = addOrgUser(world, user);
    rememberReferrer(world, id, referredByCode);
    world.passwords.set(id, password);
    // This must come before json, because headers cannot be set once the answer is sent.
    startSession(world, "book-app", id, response);
    response.json({ userId: id });
  });

  return onlyFor("book-app", router);
}
