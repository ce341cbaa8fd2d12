/*
 * Sets new passwords, for people who have forgotten theirs and for those signed in. A phone code
 * or a mailed link leads to permitReset, whose hash is later redeemed as c in PUT /me/password.
 * Without c that route passes the request on to the handler of changePassword at the same path, so
 * resetPassword has to be mounted first.
 */
import { randomUUID } from "node:crypto";
import { type Request, Router } from "express";
import { formatHiddenPhoneNumber } from "#/domain/phone/phone";
import { Refusal } from "../Refusal";
import { send, sendCode, takeCode } from "../world/messages";
import { PASSWORD, type World } from "../world/world";
import { findByEmail } from "./personOf";
import { clientOf, sessionOf } from "./sessions";

/**
 * A user without a stored password has the common PASSWORD.
 */
export const passwordOf = (world: World, userId: number) => world.passwords.get(userId) ?? PASSWORD;

/** For who has forgotten the password. */
export function resetPassword(world: World) {
  const router = Router();

  const personOf = (request: Request) => findByEmail(world, clientOf(request), request.body.email);

  /** What lets this person set a new password, once. */
  function permitReset(userId: number) {
    const hash = randomUUID();
    world.resets.set(hash, userId);
    return hash;
  }

  function sendLink(request: Request) {
    const person = personOf(request);
    if (!person) return;
    const isWorker = clientOf(request) === "work-app";
    send(world, {
      to: person.email,
      text: "Set a new password for Kelvo.",
      link: {
        app: isWorker ? "worker" : "business",
        url: `com.kelvo.${isWorker ? "work" : "book"}://reset?c=${permitReset(person.id)}`,
      },
    });
  }

  router.post("/reset/token", (request, response) => {
    const person = personOf(request);
    const { token } = request.body;
    // An unknown address with a code gets a refusal, and without one an empty answer. A known
    // person with a code gets a hash; without a code, one is sent to the phone, or a link by email
    // if there is no phone.
    if (!person) {
      if (token) throw new Refusal(400, "Invalid code");
      response.json({});
    } else if (token) {
      // This comes first, so that a code it throws on yields no hash.
      takeCode(world, person.phone ?? "", token);
      response.json({ passwordResetHash: permitReset(person.id) });
    } else if (person.phone) {
      sendCode(world, person.phone);
      response.json({ sentTo: "phone", phone: formatHiddenPhoneNumber(person.phone) });
    } else {
      sendLink(request);
      response.json({ sentTo: "email" });
    }
  });

  /** It doesn't tell whether somebody has this address. */
  router.post(["/reset/worker", "/reset/organization"], (request, response) => {
    sendLink(request);
    response.json({});
  });

  router.put("/me/password", (request, response, next) => {
    const code = String(request.query.c ?? "");
    if (!code) return next();
    const userId = world.resets.get(code);
    if (!userId) throw new Refusal(400, "This link is no longer valid.");
    // Removing the hash makes the link work once; a second try finds no user and is refused.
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
    // Going through passwordOf lets users who never set a password give the common one as their
    // old password.
    if (oldPassword !== passwordOf(world, userId)) {
      throw new Refusal(400, "This is not your current password.");
    }
    world.passwords.set(userId, newPassword);
    response.json({});
  });
  return router;
}
