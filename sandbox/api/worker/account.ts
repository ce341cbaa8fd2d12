/*
 * Routes for a Pro's own record: profile, terms, tax papers, archive state and references.
 * Handlers get the record from workerOf and edit it in place, and those that alter the profile
 * mostly answer with meOf, so the app receives the new state at once. Pages of outside services
 * are given as links that carry an address of this server to report back to.
 */
import { randomUUID } from "node:crypto";
import { type Request, Router } from "express";
import type { User, UserReference, Worker } from "#/domain/records/user";
import { outside } from "../../outside/site";
import { Refusal } from "../../Refusal";
import { nextId } from "../../world/nextId";
import { refuseKnown } from "../../world/refuseKnown";
import { rememberReferrer } from "../../world/social/network";
import { newPro } from "../../world/worker/workers";
import type { World } from "../../world/world";
import { meOf } from "../me";
import { workerOf } from "./workerOf";

/** The record of a Pro, and their application. */
export function account(world: World) {
  const router = Router();

  // Checks the record as it would be after the change, against everybody but the user, whose own
  // values would otherwise count as taken. The assignment comes last, so a refusal leaves the
  // record untouched.
  function change(user: User, changes: Partial<User>) {
    const others = world.workers.filter((one) => one !== user);
    refuseKnown(others, { ...user, ...changes });
    Object.assign(user, changes);
  }

  router.put("/me", (request, response) => {
    const user = workerOf(world, response);
    // The two nested parts are taken out because change would replace them whole. They are merged
    // or converted below.
    const { worker, geoData, ...changes } = request.body;
    change(user, changes);
    if (geoData) {
      const { city, state, lat, lng } = geoData;
      // Longitude goes first in the coordinates: lat 40 and lng -74 become [-74, 40].
      user.geo = { cityState: `${city}, ${state}`, point: { coordinates: [lng, lat] } };
    }
    // Later spreads win: stored fields that weren't sent remain, sent ones replace them, and the
    // values derived from birthday and address go on top.
    if (worker) user.worker = { ...user.worker, ...worker, ...learnedFrom(worker) };
    response.json(meOf(world, "work-app", user.id, request.query.expand));
  });

  router.put("/me/visibility", (request, response) => {
    workerOf(world, response).isPublic = request.body.isPublic;
    response.json({});
  });

  /** Makes a Pro of somebody who has an account already. */
  router.put(["/me/worker", "/me/worker/new"], (request, response) => {
    const user = workerOf(world, response);
    // The password and the code are taken out so that they don't end up as fields of the user.
    const { password, referredByCode, ...changes } = request.body;
    change(user, changes);
    rememberReferrer(world, user.id, referredByCode);
    // Somebody who already has a worker part keeps it. The copy keeps later changes to one Pro out
    // of the shared newPro.
    user.worker ??= { ...newPro };
    response.json(meOf(world, "work-app", user.id, request.query.expand));
  });

  router.get("/terms/worker", (_request, response) => {
    response.json({ id: 1, s3Url: `${outside}terms.pdf` });
  });

  router.put("/me/accept_terms/worker", (request, response) => {
    const user = workerOf(world, response);
    user.worker = { ...user.worker, termsAccepted: true };
    response.json(meOf(world, "work-app", user.id, request.query.expand));
  });

  router.put("/me/accept_terms/member", (_request, response) => {
    const user = workerOf(world, response);
    user.termsAccepted = true;
    response.json(meOf(world, "work-app", user.id));
  });

  /** The documents of the e-signature service are made anew each time. Their page says who has signed. */
  router.post("/me/helloworks", (request, response) => {
    const { id } = workerOf(world, response);
    const { SSN, beneficiaryName } = request.body;
    // Takes exactly nine digits, without dashes. The number is only tested here: it goes neither
    // into the record nor into the link.
    if (!/^\d{9}$/.test(SSN)) throw new Refusal(400, "This is no social security number.");
    // URLSearchParams escapes the values, which lets a whole address travel as one parameter. The
    // id at its end tells whose papers were signed.
    const query = new URLSearchParams({
      documents: randomUUID(),
      beneficiary: beneficiaryName,
      signed: `${request.protocol}://${request.get("host")}/control/signed/${id}`,
    });
    response.json({ object: { url: `${outside}sign/?${query}` } });
  });

  router.get("/me/archive_reason", (_request, response) => {
    // Without a reason the answer is an explicit null, as undefined would give no JSON body.
    response.json(world.pros.archiveReasons[workerOf(world, response).id] ?? null);
  });

  router.post("/me/re_review_application", (_request, response) => {
    const user = workerOf(world, response);
    // The mark and the reason go together, so that archive_reason answers null once the
    // application is open again.
    user.worker = { ...user.worker, archivedId: null };
    delete world.pros.archiveReasons[user.id];
    response.json({});
  });

  /** Each reference gets a page of their own. The flag comes as a number. */
  const referenceFor = (request: Request, reference: UserReference) => {
    // The link and the numeric flag are made on a copy for each answer, so the stored reference
    // keeps its boolean.
    const answer = `${request.protocol}://${request.get("host")}/control/survey/${reference.id}`;
    return {
      ...reference,
      active: Number(reference.active),
      verificationUrl: `${outside}survey/?${new URLSearchParams({ answer })}`,
    };
  };

  router.get("/me/reference", (request, response) => {
    const references = workerOf(world, response).userReferences ?? [];
    response.json(references.map((reference) => referenceFor(request, reference)));
  });

  router.post("/me/reference", (request, response) => {
    const user = workerOf(world, response);
    const { shouldSendReferral, ...body } = request.body;
    // The server's fields follow the body and override it: a new reference starts active and
    // without a verdict, whatever was sent.
    const reference: UserReference = {
      ...body,
      id: nextId(world, "reference"),
      active: true,
      isGood: null,
      created_at: new Date().toISOString(),
    };
    user.userReferences = [...(user.userReferences ?? []), reference];
    response.json(referenceFor(request, reference));
  });

  router.post("/me/reference/:id", (request, response) => {
    const user = workerOf(world, response);
    const reference = user.userReferences?.find(({ id }) => id === Number(request.params.id));
    if (!reference) throw new Refusal(404, "There is no such reference.");
    // Object.assign changes the stored reference and returns it, so fields the body leaves out
    // keep their values and the answer shows the merged result.
    response.json(referenceFor(request, Object.assign(reference, request.body)));
  });

  return router;
}

/** The papers are made with the day of birth, and the offers are near the home. */
const learnedFrom = ({ birthday, address }: Worker): Worker => ({
  ...(birthday && { ivDOB: birthday.slice(0, 10) }),
  ...(address?.lat && { addressLatitude: address.lat, addressLongitude: address.lng }),
});
