/*
 * Routes through which the signed-in user of either app changes phone, photo and work history. The
 * handlers that touch a user resolve them with personOf and edit that record in place, so later
 * requests read the change. Both phone routes pass the number through phoneIn, so sending and
 * checking a code use the same spelling of it.
 */
import { type Request, Router } from "express";
import { formatE164, isValidNumber } from "#/domain/phone/phone";
import { Refusal } from "../Refusal";
import { photoForm } from "../storage";
import { send, sendCode, takeCode } from "../world/messages";
import { nextId } from "../world/nextId";
import type { World } from "../world/world";
import { personOf } from "./personOf";

/** What the users of both apps tell of themselves: phone, photo and jobs. */
export function person(world: World) {
  const router = Router();

  router.post("/me/phone/new", (request, response) => {
    sendCode(world, phoneIn(request));
    response.json({});
  });

  router.post("/me/phone/verify", (request, response) => {
    const phone = phoneIn(request);
    // Comes before the write: if the code is refused by a throw, the user keeps the old number.
    takeCode(world, phone, request.body.code);
    const verified = { phone, phoneVerified: true };
    Object.assign(personOf(world, response), verified);
    response.json(verified);
  });

  router.post("/me/send_corvane_sms", (_request, response) => {
    send(world, { to: personOf(world, response).phone ?? "", text: "Get the Kelvo app for Pros." });
    response.json({});
  });

  router
    .route("/me/profile_picture_url")
    .get((request, response) => {
      response.json(photoForm(request));
    })
    .post((request, response) => {
      personOf(world, response).photoUrl = request.body.photoUrl;
      response.json({});
    });

  router
    .route("/me/work_history")
    .get((_request, response) => {
      const user = personOf(world, response);
      // personOf finds users of a business too, so this look into the workers is what keeps them
      // out.
      const isPro = world.workers.some(({ id }) => id === user.id);
      if (!isPro) throw new Refusal(403, "The jobs come with the profile.");
      response.json(user.workHistory ?? []);
    })
    .post((request, response) => {
      const user = personOf(world, response);
      // The id and the flag follow the spread, so values for them in the body are overwritten.
      const job = { ...request.body, id: nextId(world, "job"), active: true };
      user.workHistory = [...(user.workHistory ?? []), job];
      response.json(job);
    });

  router
    .route("/me/work_history/:id")
    .put((request, response) => {
      const { workHistory } = personOf(world, response);
      // The path gives text, hence Number. Text that is no number becomes NaN, which equals no id
      // and ends in the 404.
      const job = workHistory?.find(({ id }) => id === Number(request.params.id));
      if (!job) throw new Refusal(404, "There is no such job.");
      response.json(Object.assign(job, request.body));
    })
    .delete((request, response) => {
      const user = personOf(world, response);
      // An unknown id changes nothing and still gets the normal answer.
      user.workHistory = user.workHistory?.filter(({ id }) => id !== Number(request.params.id));
      response.json({});
    });

  return router;
}

/** However it was typed. */
function phoneIn({ body: { phone } }: Request): string {
  if (!isValidNumber(phone)) throw new Refusal(400, "This is not a phone number.");
  return formatE164(phone);
}
