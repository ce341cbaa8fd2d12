import { Router } from "express";
import { outside } from "../../outside/site";
import { addOrgUser } from "../../world/business/team";
import { rememberReferrer } from "../../world/social/network";
import type { World } from "../../world/world";
import { onlyFor, startSession } from "../sessions";

/** The person for whom a sign-up link with a code was made. */
const invited = {
  firstName: "Gil",
  lastName: "Amado",
  email: "gil@example.com",
  phone: "+14155550204",
  referredByCode: "DANA20",
};

/** How a business starts. No session is needed. */
export function businessSignUp(world: World) {
  const router = Router();

  router.get("/me", (request, response, next) => {
    if (request.query.c) response.json(invited);
    else next();
  });

  router.get("/terms/organization", (_request, response) => {
    response.json({ s3Url: `${outside}terms.pdf` });
  });

  router.post("/users/new", (request, response) => {
    const { password, referredByCode, ...user } = request.body;
    const { id } = addOrgUser(world, user);
    rememberReferrer(world, id, referredByCode);
    world.passwords.set(id, password);
    startSession(world, "book-app", id, response);
    response.json({ userId: id });
  });

  return onlyFor("book-app", router);
}
