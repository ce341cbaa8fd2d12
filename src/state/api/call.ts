import type { FormBody } from "#/platform/http";
import type { Schema } from "../schemas/normalize";

/** The keys under which an action carries a request for one of the two request middlewares. */
export const CALL_API = "Call API";
export const CALL_API_SHARED = "Call API SHARED";

type QueryValue = string | number | boolean | null | undefined;

/** One request, as an action creator describes it. */
export type ApiCallDescriptor<Response = unknown, Payload = unknown> = {
  /** Relative to the chosen service, without a leading "/", or a whole address. */
  endpoint: string | (() => string);
  type: string;
  method?: "GET" | "POST" | "PUT" | "PATCH" | "DELETE";
  headers?: Record<string, string>;
  /** Goes out as JSON when the headers say so. */
  body?: object | FormBody;
  query?: Record<string, QueryValue | readonly QueryValue[]>;
  schema?: Schema<Response>;
  /** Whether the call needs the session token. True when absent. */
  authenticate?: boolean;
  /** Not sent: tells the slices and the screen what was asked. */
  payload?: Payload;
  /**
   * Whether a token in the answer becomes the session's. True when absent; set to true on an
   * unauthenticated call it marks the start of a session.
   */
  saveAuthToken?: boolean;
  experimentsService?: boolean;
  locationService?: boolean;
  chatService?: boolean;
  /** Only a type: what the server answers to a call without a schema. */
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
  /** The server's status, or -1 where there was none. */
  errorCode: number;
  error: string;
  payload?: Payload;
  /** No answer came. The server may have done it all the same: read the record again first. */
  isUnanswered?: boolean;
  /** The session ended while the request was under way: nobody waits for this any more. */
  isOutlived?: boolean;
};

export type ApiResult<Response = unknown, Payload = unknown> =
  ApiSuccessAction<Response, Payload> | ApiFailureAction<Payload>;

/** An action whose dispatch sends a request and gives a promise of its result. */
export type ApiAction<Response = unknown, Payload = unknown> = { type: string } & (
  | { [CALL_API]: ApiCallDescriptor<Response, Payload> }
  | { [CALL_API_SHARED]: ApiCallDescriptor<Response, Payload> }
);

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

/** Whether the answer says that nobody is signed in: no token is left, or the server refused it. */
export const isSignedOut = (result: ApiResult) =>
  result.type === MISSING_AUTH_TOKEN || ("errorCode" in result && result.errorCode === 401);
