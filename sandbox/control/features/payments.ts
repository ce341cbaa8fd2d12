/*
 * Shows what each worker is still owed, and pays it out on request. Both routes go by the worker:
 * the list gives the email that the payment route takes.
 */
import { Router } from "express";
import { payAll, pendingPayments } from "../../world/worker/payments";
import type { World } from "../../world/world";
import type { Feature } from "../feature";
import { findPerson } from "../findPerson";

/** The money that is on its way to Pros arrives. */
function routes(world: World) {
  const router = Router();

  router.get("/pending-pay", (_request, response) => {
    const owed = world.workers.map(({ id, firstName, email }) => {
      const payments = pendingPayments(world, id);
      // A payment without an amount counts as 0 instead of turning the sum into NaN.
      const amount = payments.reduce((sum, one) => sum + (one.amount ?? 0), 0);
      return { firstName, email, amount };
    });
    // Workers who are owed nothing are left out.
    response.json(owed.filter(({ amount }) => amount > 0));
  });

  router.post("/pay", (request, response) => {
    payAll(world, findPerson(world, request.body.email).id);
    response.json({});
  });

  return router;
}

export const payments: Feature = { routes };
