import type { FormBody } from "#/platform/network/http";
import type { Schema } from "../schemas/normalize";

/** An action carries its request under one of these keys, which also picks the middleware. */
export const CALL_API = "Call API";
export const CALL_API_SHARED = "Call API SHARED";

type QueryValue = string | number | boolean | null | undefined;

/** A request, as an action creator describes it. */
export type ApiCallDescriptor<Response = unknown, Payload = unknown> = {
  /** A path without a leading "/", or a full address. */
  endpoint: string | (() => string);
  type: string;
  method?: "GET" | "POST" | "PUT" | "PATCH" | "DELETE";
  headers?: Record<string, string>;
  /** Sent as JSON if the headers say so. */
  body?: object | FormBody;
  query?: Record<string, QueryValue | readonly QueryValue[]>;
  schema?: Schema<Response>;
  /** Whether the call needs the session token. Default: true. */
  authenticate?: boolean;
  /** Not sent. It tells the slices what was asked for. */
  payload?: Payload;
  /**
   * Whether to keep the fresh token that the answer brings. Default: true. An unauthenticated call
   * that sets it to true starts a new session. A function gets the token of the new session, and the
   * present one goes on.
   */
  saveAuthToken?: boolean | ((token: string) => void);
  /** For a record with an `id`. That there is none counts as the answer null, however the server says it. */
  mayBeMissing?: boolean;
  /** Answers that are under way needn't know of this request, though it is no GET. */
  changesNothing?: boolean;
  /**
   * Files something of this phone under the user, such as its position or its address book. While a staff
   * member acts as the user, the phone is not theirs, and the request isn't sent.
   */
  tellsOfPhone?: boolean;
  experimentsService?: boolean;
  locationService?: boolean;
  chatService?: boolean;
  /** Type only: what the server answers to a call without a schema. */
  response?: Response;
};

export type Call<Response = unknown, Payload = unknown> = Omit<
  ApiCallDescriptor<Response, Payload>,
  "type"
>;

export type ApiSuccessAction<Response = unknown, Payload = unknown> = {
  type: string;
  response: Response;
  payload: Payload;
};

export type ApiFailureAction<Payload = unknown> = {
  type: string;
  /** The server's status, or -1 if there was none. */
  errorCode: number;
  error: string;
  payload?: Payload;
  /** Nobody knows whether it was done. The next try looks before it sends anything. */
  isInDoubt?: boolean;
  /** The session ended during the request, so nobody is waiting for the result. */
  isOutlived?: boolean;
};

export type ApiResult<Response = unknown, Payload = unknown> =
  ApiSuccessAction<Response, Payload> | ApiFailureAction<Payload>;

/** The result of a request whose session is over. It never reaches the slices. */
export const OUTLIVED = { errorCode: -1, error: "The session has ended.", isOutlived: true };

/** The result of a request that `tellsOfPhone`, for a staff member. */
export const NOT_THEIR_PHONE = {
  errorCode: 403,
  error: "This is an impersonation session. Nothing of this phone is filed under the user.",
};

/** Dispatching it sends the request and returns a promise of the result. */
export type ApiAction<Response = unknown, Payload = unknown> = { type: string } & (
  | { [CALL_API]: ApiCallDescriptor<Response, Payload> }
  | { [CALL_API_SHARED]: ApiCallDescriptor<Response, Payload> }
);

const TOO_MANY_REQUESTS = 429;

export const MISSING_AUTH_TOKEN = "MISSING_AUTH_TOKEN";

export const successAction = (type: string) => `${type}_SUCCESS`;
export const errorAction = (type: string) => `${type}_FAILURE`;
export const sharedSuccessAction = (type: string) => `SHARED__${type}__SUCCESS`;
export const sharedErrorAction = (type: string) => `SHARED__${type}__FAILURE`;

export function isSuccess<Response, Payload>(
  result: ApiResult<Response, Payload>,
): result is ApiSuccessAction<Response, Payload> {
  return result.type.endsWith("SUCCESS");
}

/**
 * Whether the servers said no. Nothing else is one: busy servers, or a lost answer, tell nothing, and another
 * try may succeed. So ask this before you tell people that something was wrong.
 */
export const isRefusal = ({ errorCode }: ApiFailureAction) =>
  errorCode >= 400 && errorCode < 500 && errorCode !== TOO_MANY_REQUESTS;

/** Whether it is certain that nothing was done. After any other failure it may have been. */
export const isUndone = (failure: ApiFailureAction) =>
  isRefusal(failure) ||
  failure.errorCode === TOO_MANY_REQUESTS ||
  failure.type === MISSING_AUTH_TOKEN;

/** What the app refuses by itself, in words for the user. */
export const refusal = (error: string, payload?: unknown): ApiFailureAction => ({
  type: "",
  errorCode: 409,
  error,
  payload,
});

/** Whether asking again would bring nothing else: the server has answered, or refuses to. */
export const isAnswer = (result: ApiResult) => isSuccess(result) || isRefusal(result);

/** Whether the server has ended the session. Nothing else does: a phone may just fail to read its token. */
export const isSessionOver = (result: ApiResult) =>
  "errorCode" in result && result.errorCode === 401;

/** Whether nobody is signed in, as far as this request can tell. */
export const isSignedOut = (result: ApiResult) =>
  result.type === MISSING_AUTH_TOKEN || isSessionOver(result);

/** In place of an answer, where there is nothing to ask yet. */
export const nothingToAsk: ApiResult = { type: "SUCCESS", response: undefined, payload: undefined };

/** Several requests that belong together succeed when all have. Otherwise the first failure counts. */
export const allOf = (results: readonly ApiResult[]): ApiResult =>
  results.find((result) => !isSuccess(result)) ?? nothingToAsk;
