/*
 * Joins the routers of the business app into one and puts ownership checks in front of them. A
 * request that names an organization, location or billing account goes on only if the signed-in
 * user belongs to the business that owns it. The session is read from the response, so it has to
 * be there before these checks run.
 */
import { type RequestHandler, Router } from "express";
import { Refusal } from "../../Refusal";
import type { World } from "../../world/world";
import { onlyFor, sessionOf } from "../sessions";
import { account } from "./account";
import { booking } from "./booking";
import { locations } from "./locations";
import { logos } from "./logos";
import { onsiteContacts } from "./onsiteContacts";
import { payments } from "./payments";
import { prices } from "./prices";
import { relationships } from "./relationships";
import { shifts } from "./shifts";

/** What only the business app asks. */
export function business(world: World) {
  const router = Router();

  /** Nobody sees or changes another business. */
  const owned =
    (ownerOf: (id: number) => number | undefined): RequestHandler =>
    (request, response, next) => {
      const { userId } = sessionOf(response);
      const owner = ownerOf(Number(request.params.id));
      const mine = world.orgUsers.find(({ id }) => id === userId)?.organizations ?? [];
      // A missing record and one of another business get the same answer.
      if (!owner || !mine.includes(owner)) throw new Refusal(404, "There is no such record.");
      next();
    };
  // The array is searched on each request, so records pushed into it later are found too.
  const ownerIn = (records: { id: number; organizationId: number }[]) => (id: number) =>
    records.find((one) => one.id === id)?.organizationId;

  // Also matches longer paths, so it must stay above the routers.
  router.use(
    "/organizations/:id",
    owned((id) => id),
  );
  router.use("/locations/:id", owned(ownerIn(world.locations)));
  router.use("/billing_accounts/:id", owned(ownerIn(world.billing.accounts)));

  router.use(
    account(world),
    shifts(world),
    booking(world),
    prices(world),
    locations(world),
    logos(world),
    onsiteContacts(world),
    relationships(world),
    payments(world),
  );

  return onlyFor("book-app", router);
}
