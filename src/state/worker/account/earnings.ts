/*
 * Defines the requests for payment methods, balance, pending payments and work summary, and keeps
 * two of their results in the store. The default method's id is written by two answers that treat
 * a missing id differently. Reading the default replaces the stored id even with null, because
 * that answer says what holds now. Setting a default keeps the last id when the answer names none.
 * Pending payments go through `lastAnswer` instead.
 */
import { createReducer } from "@reduxjs/toolkit";
import type { Collection, PendingPaymentRecord } from "#/domain/records/account";
import type { TransferMethodBody } from "#/domain/records/organization";
import { lastAnswer } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { Schemas } from "../../schemas/worker";

/** What the worker did in one role. */
export type WorkSummaryRole = {
  role: number;
  shiftsWorked: number;
  hoursWorked: number;
  /**
   * Can be null as well as empty, so check it before going through the ids.
   */
  favoriteLocationIds: number[] | null;
  tags?: unknown;
};

/** What the worker has earned, and how it is paid out. */
export const EarningsActions = {
  findPaymentMethods: request("FIND_TRANSFER_METHODS", () => ({
    endpoint: "me/transfer_methods",
    schema: Schemas.METHOD_ARRAY,
  })),

  /** No screen asks for a single one yet. */
  getPaymentMethod: request("GET_TRANSFER_METHOD", (methodId: number) => ({
    endpoint: path`me/transfer_methods/${methodId}`,
    schema: Schemas.METHOD,
  })),

  /** The numbers stay out of the payload, because slices and logs see it. */
  createPaymentMethod: request("CREATE_TRANSFER_METHOD", (body: TransferMethodBody) => ({
    endpoint: "me/transfer_methods",
    method: "POST",
    headers: json,
    body,
    schema: Schemas.METHOD,
  })),

  getDefaultPaymentMethod: request(
    "GET_DEFAULT_PAYMENT_METHOD",
    (): Call<DefaultMethod | null> => ({ endpoint: "me/transfer_methods/default" }),
  ),

  setDefaultPaymentMethod: request(
    "SET_DEFAULT_PAYMENT_METHOD",
    (methodId: number): Call<DefaultMethod | null> => ({
      endpoint: path`me/transfer_methods/${methodId}/make_default`,
      method: "PUT",
    }),
  ),

  getBalanceHistory: request("GET_BALANCE_HISTORY", () => ({
    endpoint: "me/daily_balance_history",
    schema: Schemas.EARNINGS,
  })),

  getMePaymentRecordsPending: request(
    "GET_ME_PAYMENT_RECORDS_PENDING",
    (): Call<Collection<PendingPaymentRecord> | null> => ({
      endpoint: "me/payment_records/pending",
    }),
  ),

  getWorkSummary: request(
    "GET_WORK_SUMMARY",
    (): Call<{ totalShiftsWorked: number; roles: WorkSummaryRole[] }> => ({
      endpoint: "me/work_summary",
    }),
  ),
};

/** Or the method itself, with its `id`. */
type DefaultMethod = { defaultTransferMethodId?: number | null; id?: number | null };

/**
 * Reduces both forms of the answer to one id: `{ defaultTransferMethodId: 7 }` and `{ id: 7 }`
 * both give 7. If both fields are filled, `defaultTransferMethodId` wins. An absent answer, or one
 * with neither field, gives null, which the reducer below stores after a read and ignores after a
 * change.
 */
export const defaultMethodIn = (answer: DefaultMethod | null | undefined) =>
  answer?.defaultTransferMethodId ?? answer?.id ?? null;

/** The id of the method that gets the money. */
export const defaultPaymentMethod = createReducer<number | null>(null, (on) =>
  on
    .addCase(EarningsActions.getDefaultPaymentMethod.success, (_last, { response }) =>
      defaultMethodIn(response),
    )
    .addCase(
      EarningsActions.setDefaultPaymentMethod.success,
      (last, { response }) => defaultMethodIn(response) ?? last,
    ),
);

/**
 * The request may answer null; the last argument turns that into an empty list, so that null isn't
 * passed on as the records.
 */
export const paymentRecordsPending = lastAnswer(
  EarningsActions.getMePaymentRecordsPending,
  [] as Collection<PendingPaymentRecord>,
  (answer) => answer ?? [],
);
