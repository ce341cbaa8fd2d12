/*
 * Builds the routes that report a Pro's pay and manage the methods it is sent to. The figures are
 * worked out from the world on request, while payment methods live in two places of world.pros:
 * one list shared by all users, and a map from user id to the id of the default method. The user
 * is taken from the session, so a path or body can't name another one.
 */
import { Router } from "express";
import { Refusal } from "../../Refusal";
import { brandOf } from "../../world/business/billing";
import { nextId } from "../../world/nextId";
import { rolesOf } from "../../world/worker/experience";
import { balanceHistory, pendingPayments } from "../../world/worker/payments";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** What Pros have earned, and how they are paid. */
export function earnings(world: World) {
  const router = Router();
  const { pros } = world;

  router.get("/me/daily_balance_history", (_request, response) => {
    response.json(balanceHistory(world, sessionOf(response).userId));
  });

  router.get("/me/payment_records/pending", (_request, response) => {
    const payments = pendingPayments(world, sessionOf(response).userId);
    // The reply is an object keyed by payment id, not a list.
    response.json(Object.fromEntries(payments.map((payment) => [payment.id, payment])));
  });

  router.get("/me/work_summary", (_request, response) => {
    const { userId } = sessionOf(response);
    const roles = rolesOf(world, userId).map(({ role, shifts, hours, fans }) => ({
      role,
      shiftsWorked: shifts.length,
      hoursWorked: hours,
      favoriteLocationIds: fans.map(({ locationId }) => locationId),
      tags: [],
    }));
    // Shifts are added up over the roles: 3 in one role and 2 in another give 5. A Pro without
    // roles gets 0.
    const totalShiftsWorked = roles.reduce((sum, { shiftsWorked }) => sum + shiftsWorked, 0);
    response.json({ totalShiftsWorked, roles });
  });

  const methodsOf = (userId: number) =>
    pros.transferMethods.filter((method) => method.userId === userId);

  function findMethod(userId: number, id: string) {
    // The id in a path is text, so it is converted before the comparison. "abc" becomes NaN, which
    // equals no id and ends in the 404, as does the id of another user's method.
    const method = methodsOf(userId).find((one) => one.id === Number(id));
    if (!method) throw new Refusal(404, "There is no such payment method.");
    return method;
  }

  router.get("/me/transfer_methods", (_request, response) => {
    response.json(methodsOf(sessionOf(response).userId));
  });

  router.post("/me/transfer_methods", (request, response) => {
    const { userId } = sessionOf(response);
    const { type, cardNumber, accountNumber } = request.body;
    // A card number wins over an account number. "123456789" gives "6789", and with neither number
    // the empty text becomes null.
    const last4 = String(cardNumber ?? accountNumber ?? "").slice(-4) || null;
    const name = cardNumber ? brandOf(cardNumber) : null;
    const method = {
      id: nextId(world, "paymentMethod"),
      userId,
      type,
      status: 20,
      name,
      last4,
      active: true,
    };
    pros.transferMethods.push(method);
    // The first method becomes the default by itself. A default that is already set stays.
    pros.defaultTransferMethod[userId] ??= method.id;
    response.json(method);
  });

  // This has to be registered before the route with :id, which would otherwise take "default" for
  // an id and answer 404.
  router.get("/me/transfer_methods/default", (_request, response) => {
    const id = pros.defaultTransferMethod[sessionOf(response).userId] ?? null;
    response.json({ defaultTransferMethodId: id });
  });

  router.put("/me/transfer_methods/:id/make_default", (request, response) => {
    const { userId } = sessionOf(response);
    const { id } = findMethod(userId, request.params.id);
    pros.defaultTransferMethod[userId] = id;
    response.json({ defaultTransferMethodId: id });
  });

  router.get("/me/transfer_methods/:id", (request, response) => {
    response.json(findMethod(sessionOf(response).userId, request.params.id));
  });

  return router;
}
