/*
 * Loads a business's billing accounts, their locations and their default charge methods, and
 * tracks which method pays for each account. Four outcomes write to that last map: reading a
 * default, setting one, failing to set one, and verifying a bank account through Plaid. Account 0
 * is special, because its choice lives in the store alone.
 */
import { createReducer } from "@reduxjs/toolkit";
import type { BillingAccount, Location } from "#/domain/records/organization";
import {
  type About,
  type Answers,
  answersAbout,
  lastAnswer,
  type Rows,
  rowsOf,
} from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { ChargeMethodActions } from "./chargeMethods";

/**
 * The payload of the set request repeats `chargeMethodId` because the reducer below needs it when
 * the request fails and there is no answer to read it from.
 */
export const BillingAccountActions = {
  getOrganizationBillingAccounts: request(
    "GET_BILLING_ACCOUNTS",
    (orgId: number): Call<Rows<BillingAccount>> => ({
      endpoint: path`organizations/${orgId}/billing_accounts`,
    }),
  ),

  getBillingAccountLocations: request(
    "GET_BILLING_ACCOUNT_LOCATIONS",
    (billingAccountId: number): Call<Rows<Location>, About> => ({
      endpoint: path`billing_accounts/${billingAccountId}/locations`,
      payload: { about: billingAccountId },
    }),
  ),

  getBillingAccountDefaultChargeMethod: request(
    "GET_BILLING_ACCOUNT_DEFAULT_CHARGE_METHOD",
    (billingAccountId: number): Call<{ id: number } | null, About> => ({
      endpoint: path`billing_accounts/${billingAccountId}/charge_methods/default`,
      payload: { about: billingAccountId },
      mayBeMissing: true,
    }),
  ),

  setBillingAccountDefaultChargeMethod: request(
    "SET_BILLING_ACCOUNT_DEFAULT_CHARGE_METHOD",
    (
      billingAccountId: number,
      chargeMethodId: number,
    ): Call<{ defaultChargeMethodId?: number | null }, About & { chargeMethodId: number }> => ({
      endpoint: path`billing_accounts/${billingAccountId}/charge_methods/${chargeMethodId}/make_default`,
      method: "PUT",
      headers: json,
      payload: { about: billingAccountId, chargeMethodId },
    }),
  ),
};

/** By name. */
export const billingAccounts = lastAnswer(
  BillingAccountActions.getOrganizationBillingAccounts,
  [] as BillingAccount[],
  (answer) => [...rowsOf(answer)].sort((one, other) => (one.name < other.name ? -1 : 1)),
);

/**
 * Filed by billing account id, not by location id.
 */
export const billingAccountLocations = answersAbout(
  BillingAccountActions.getBillingAccountLocations,
  rowsOf<Location>,
);

/** Stands for locations without a billing account. No server keeps a default method for it. */
const NO_ACCOUNT = 0;

/** The id of the method that pays for the shifts of each billing account. Undefined: it has none. */
export const defaultBillingAccountPaymentMethod = createReducer(
  {} as Answers<number | undefined>,
  (on) =>
    on
      .addCase(
        BillingAccountActions.getBillingAccountDefaultChargeMethod.success,
        (methods, { payload, response }) => {
          // A null answer records undefined, meaning no default. For account 0 that would wipe the
          // choice kept here, so its answers are ignored.
          if (payload.about !== NO_ACCOUNT) methods[payload.about] = response?.id;
        },
      )
      .addCase(
        BillingAccountActions.setBillingAccountDefaultChargeMethod.success,
        (methods, { payload, response }) => {
          const { defaultChargeMethodId } = response;
          // An answer without an id, or with null, leaves the held method: if 7 was the default,
          // it stays 7.
          if (defaultChargeMethodId) methods[payload.about] = defaultChargeMethodId;
        },
      )
      .addCase(
        BillingAccountActions.setBillingAccountDefaultChargeMethod.failure,
        (methods, { payload }) => {
          // Setting a default for account 0 is expected to fail, and the failure is what stores
          // the choice: method 9 gives `methods[0] = 9`. For other accounts a failure changes
          // nothing. The payload may be absent, hence the `?.`.
          if (payload?.about === NO_ACCOUNT) methods[NO_ACCOUNT] = payload.chargeMethodId;
        },
      )
      .addCase(
        ChargeMethodActions.verifyOrganizationPlaidAccount.success,
        (methods, { payload, response }) => {
          // A verified bank account becomes the default of the billing account it was added for,
          // account 0 included, without a further request. The map holds numbers, so an id of "31"
          // is stored as 31.
          methods[payload.about] = Number(response.result);
        },
      ),
);
