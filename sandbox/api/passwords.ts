import { Router } from "express";
import { Refusal } from "../Refusal";
import { PASSWORD, type World } from "../world/world";
import { sessionOf } from "./sessions";

/** The code that would come by text message or email. */
export const CODE = "123456";

export const passwordOf = (world: World, userId: number) => world.passwords.get(userId) ?? PASSWORD;

/** For who has forgotten the password. */
export function resetPassword(world: World) {
  const router = Router();

  const personOf = (email: unknown) => {
    const person = [...world.workers, ...world.orgUsers].find((one) => one.email === email);
    if (!person) throw new Refusal(404, "Nobody has this email address.");
    return person;
  };

  router.post("/reset/token", (request, response) => {
    const { email, token } = request.body;
    const { id, phone } = personOf(email);
    if (!token) {
      response.json({ sentTo: "phone", phone });
      return;
    }
    if (token !== CODE) throw new Refusal(400, `The sandbox has sent ${CODE}.`);
    const passwordResetHash = `${id}-${CODE}`;
    world.resets.set(passwordResetHash, id);
    response.json({ passwordResetHash });
  });

  router.post(["/reset/worker", "/reset/organization"], (request, response) => {
    personOf(request.body.email);
    response.json({});
  });

  router.put("/me/password", (request, response, next) => {
    const code = String(request.query.c ?? "");
    if (!code) return next();
    const userId = world.resets.get(code);
    if (!userId) throw new Refusal(400, "This link is no longer valid.");
    world.resets.delete(code);
    world.passwords.set(userId, request.body.newPassword);
    response.json({});
  });

  return router;
}

export function changePassword(world: World) {
  const router = Router();
  router.put("/me/password", (request, response) => {
    const { userId } = sessionOf(response);
    const { oldPassword, newPassword } = request.body;
    if (oldPassword !== passwordOf(world, userId)) {
      throw new Refusal(400, "This is not your current password.");
    }
    world.passwords.set(userId, newPassword);
    response.json({});
  });
  return router;
}
