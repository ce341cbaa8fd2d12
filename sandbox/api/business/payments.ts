/*
 * Handles the charge methods, billing accounts and promo codes of organizations, all held in the
 * lists of world.billing. Charge methods enter through addMethod, and a billing account refers to
 * one by defaultChargeMethodId, which the plaid_verification and make_default routes set. A card
 * or a plaid account is verified at once, while a bank account entered by number starts as new and
 * waits for the verify route. Lookups by id go through find, which refuses unknown ones.
 */
import { Router } from "express";
import { METHOD_STATUS, METHOD_TYPE } from "#/domain/constants/payments";
import type { PaymentMethod } from "#/domain/records/organization";
import { Refusal } from "../../Refusal";
import { brandOf, DEPOSITS, redeemable } from "../../world/business/billing";
import { nextId } from "../../world/nextId";
import type { World } from "../../world/world";

/** A card with this number is refused. */
const DECLINED = "4000000000000002";

/** How a business pays. */
export function payments(world: World) {
  const router = Router();
  // The lists are taken once, when the router is made. They must be changed in place, since a new
  // array put into world.billing later would not reach these routes.
  const { accounts, methods, promoCodes } = world.billing;

  // Ids arrive as strings from the path or as numbers from a body, so both are compared as
  // numbers. Throwing here lets callers use the result without a check.
  function find<Item extends { id: number }>(list: Item[], id: unknown): Item {
    const item = list.find((one) => one.id === Number(id));
    if (!item) throw new Refusal(404, "There is no such record.");
    return item;
  }

  const ofOrganization =
    (id: string) =>
    ({ organizationId }: { organizationId: number }) =>
      organizationId === Number(id);

  function addMethod(
    organizationId: string,
    method: Pick<PaymentMethod, "type" | "status" | "last4" | "name">,
  ) {
    // No billing account is touched here; making the method a default is left to the caller.
    const added = {
      ...method,
      id: nextId(world, "paymentMethod"),
      active: true,
      organizationId: Number(organizationId),
    };
    methods.push(added);
    return added;
  }

  router
    .route("/organizations/:organizationId/charge_methods")
    .get((request, response) => {
      response.json(methods.filter(ofOrganization(request.params.organizationId)));
    })
    .post((request, response) => {
      // The empty defaults keep slice and brandOf working on strings. Without a card number the
      // last four digits come from the account number: "000123456789" gives "6789".
      const { type, cardNumber = "", accountNumber = "" } = request.body;
      if (cardNumber === DECLINED) throw new Refusal(400, "Your card was declined.");
      const isCard = type === METHOD_TYPE.CARD;
      response.json(
        addMethod(request.params.organizationId, {
          type,
          status: isCard ? METHOD_STATUS.VERIFIED : METHOD_STATUS.NEW,
          last4: (cardNumber || accountNumber).slice(-4),
          name: isCard ? brandOf(cardNumber) : null,
        }),
      );
    });

  router.post(
    "/organizations/:organizationId/charge_methods/plaid_verification",
    (request, response) => {
      const { publicToken, account, billingAccountId } = request.body;
      if (publicToken.endsWith("closed-door-bank")) throw new Refusal(400, "The bank refuses.");
      // Locations without a billing account come with 0.
      const billingAccount = billingAccountId ? find(accounts, billingAccountId) : undefined;
      // The billing account is looked up before this, so an unknown id ends in a 404 without
      // leaving a new method behind.
      const method = addMethod(request.params.organizationId, {
        type: METHOD_TYPE.BANK_ACCOUNT,
        status: METHOD_STATUS.VERIFIED,
        last4: account.mask,
        name: account.name,
      });
      if (billingAccount) billingAccount.defaultChargeMethodId = method.id;
      response.json(method);
    },
  );

  router.put(
    "/organizations/:organizationId/charge_methods/:methodId/verify",
    (request, response) => {
      // Arrays turn into comma-separated text, so numbers and numeric strings compare alike, but
      // order matters: [12, 34] and ["12", "34"] both read "12,34", while [34, 12] doesn't match.
      if (String(request.body.amounts) !== String(DEPOSITS)) {
        throw new Refusal(400, `The sandbox has deposited ${DEPOSITS.join(" and ")} cents.`);
      }
      const method = find(methods, request.params.methodId);
      response.json(Object.assign(method, { status: METHOD_STATUS.VERIFIED }));
    },
  );

  router.get("/organizations/:organizationId/billing_accounts", (request, response) => {
    response.json({ rows: accounts.filter(ofOrganization(request.params.organizationId)) });
  });

  router.get("/billing_accounts/:accountId/locations", (request, response) => {
    const id = Number(request.params.accountId);
    // An unknown account gives empty rows here, not a 404, because the account itself is not
    // looked up.
    response.json({ rows: world.locations.filter((one) => one.billingAccountId === id) });
  });

  router.get("/billing_accounts/:accountId/charge_methods/default", (request, response) => {
    const { defaultChargeMethodId } = find(accounts, request.params.accountId);
    // A missing default is a 400, which tells it apart from the 404 for an unknown account.
    if (!defaultChargeMethodId) throw new Refusal(400, "No default charge method.");
    response.json(find(methods, defaultChargeMethodId));
  });

  router.put(
    "/billing_accounts/:accountId/charge_methods/:methodId/make_default",
    ({ params }, response) => {
      const account = find(accounts, params.accountId);
      // Both lookups come before the assignment, so an unknown method leaves the old default in
      // place. Taking the id from the record stores a number, not the string from the path.
      account.defaultChargeMethodId = find(methods, params.methodId).id;
      response.json(account);
    },
  );

  router
    .route("/organizations/:organizationId/promo_codes")
    .get((request, response) => {
      const own = promoCodes.filter(ofOrganization(request.params.organizationId));
      response.json(request.query.status === "valid" ? own.filter(({ valid }) => valid) : own);
    })
    .post((request, response) => {
      // Case and outer spaces don't matter: " abc1 " is looked up as "ABC1".
      const code = String(request.body.promoCode).trim().toUpperCase();
      const promoCode = redeemable.find((one) => one.code === code);
      const organizationId = Number(request.params.organizationId);
      // Use is counted per organization, so another one can still redeem the same code. An entry
      // that is no longer valid counts as used too.
      const isUsed = promoCodes.some(
        (one) => one.organizationId === organizationId && one.promoCode.code === code,
      );
      if (!promoCode) throw new Refusal(403, "This promo code is not valid.");
      if (isUsed) throw new Refusal(403, "You have already redeemed this promo code.");
      const redeemed = { id: nextId(world, "promoCode"), valid: true, promoCode, organizationId };
      promoCodes.push(redeemed);
      response.json(redeemed);
    });

  router.delete("/organizations/:organizationId/promo_codes/:id", (request, response) => {
    // find throws for an unknown id before splice runs. Otherwise indexOf would give -1, and
    // splice would remove the last promo code.
    promoCodes.splice(promoCodes.indexOf(find(promoCodes, request.params.id)), 1);
    response.json({});
  });

  return router;
}
