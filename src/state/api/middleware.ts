import type { Middleware } from "@reduxjs/toolkit";
import { clearCookies } from "#/platform/network/cookies";
import {
  currentSession,
  doubtSession,
  getAuthToken,
  isImpersonation,
  rollAuthToken,
  startNewSession,
} from "../session";
import {
  type ApiCallDescriptor,
  type ApiFailureAction,
  CALL_API,
  CALL_API_SHARED,
  errorAction,
  MISSING_AUTH_TOKEN,
  NOT_THEIR_PHONE,
  OUTLIVED,
  sharedErrorAction,
  sharedSuccessAction,
  successAction,
} from "./call";
import { askUntilCurrent, countChange } from "./changes";
import { describeFailure, exchange } from "./exchange";
import { handOver } from "./handOver";

/**
 * Sends the requests that actions describe. It reads the token, tells the slices that the request
 * starts, sends it, keeps the fresh token of the answer, and gives the result to the slices and to
 * whoever dispatched the action.
 */
export const callApiMiddleware = createMiddleware({
  key: CALL_API,
  success: successAction,
  failure: errorAction,
  isShared: false,
});

/**
 * The same for the features that both apps share, with three differences: without a token the
 * request action is not dispatched, failures carry the payload too, and an answer may be plain
 * text.
 */
export const callApiSharedMiddleware = createMiddleware({
  key: CALL_API_SHARED,
  success: sharedSuccessAction,
  failure: sharedErrorAction,
  isShared: true,
});

type Twin = {
  key: typeof CALL_API | typeof CALL_API_SHARED;
  success: (type: string) => string;
  failure: (type: string) => string;
  isShared: boolean;
};

function createMiddleware({ key, success, failure, isShared }: Twin): Middleware {
  return (store) => (next) => (action) => {
    const call = (action as Record<string, ApiCallDescriptor | undefined>)[key];
    if (!call) return next(action);

    const { type, payload, method = "GET", authenticate = true, saveAuthToken } = call;
    const endpoint = typeof call.endpoint === "function" ? call.endpoint() : call.endpoint;
    if (typeof endpoint !== "string") throw new Error("Specify a string endpoint URL.");
    if (typeof type !== "string") throw new Error("Expected action type to be string.");
    // Never log the query: it can hold the code of a password reset.
    const log = (...words: string[]) => !isShared && console.log(...words, endpoint.split("?")[0]);

    if (call.tellsOfPhone && isImpersonation(store.getState().impersonation)) {
      return Promise.resolve({ type: failure(type), ...NOT_THEIR_PHONE, payload });
    }

    // Public data, such as the type tables, must survive a sign-in or sign-out during the request.
    const isPublic = !isShared && !authenticate && saveAuthToken === false;
    const session = isPublic ? new AbortController().signal : currentSession();
    const signsIn = !authenticate && Boolean(saveAuthToken);
    const outlived: ApiFailureAction = { type: failure(type), ...OUTLIVED };

    return (async () => {
      const token = await getAuthToken();
      if (session.aborted) return outlived;
      const lacksToken = authenticate && !token;
      if (!lacksToken || !isShared) next({ type, payload });
      if (lacksToken) {
        return next({ type: MISSING_AUTH_TOKEN, errorCode: -1, error: "Invalid auth token" });
      }
      if (signsIn) await clearCookies();
      log("API:", type, method);

      const send = () =>
        exchange({
          call,
          endpoint,
          token: authenticate ? token : null,
          signal: session,
          allowsText: isShared,
        });
      const result = await (method === "GET" ? askUntilCurrent(send) : send()).catch(
        (reason: unknown) => ({ reason }),
      );
      if (method !== "GET" && !call.changesNothing) countChange();

      if (session.aborted) return outlived;
      if ("reason" in result) {
        const refusal = describeFailure(result.reason);
        if (refusal.errorCode === 401) doubtSession();
        return next({ type: failure(type), ...refusal, payload });
      }
      const { freshToken } = result;
      if (typeof saveAuthToken === "function") {
        if (freshToken) saveAuthToken(freshToken);
      } else {
        if (signsIn) startNewSession();
        if (saveAuthToken !== false && freshToken) {
          void rollAuthToken(freshToken);
          log("GOT TOKEN FROM");
        }
      }
      const answer = { type: success(type), response: result.response, payload };
      return handOver(next, answer, failure(type));
    })();
  };
}
