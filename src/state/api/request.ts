import {
  type ApiAction,
  type ApiFailureAction,
  type ApiSuccessAction,
  CALL_API,
  CALL_API_SHARED,
  type Call,
  errorAction,
  sharedErrorAction,
  sharedSuccessAction,
  successAction,
} from "./call";

/** Slices respond to its type, and tests create the action with it. */
export function named<Action extends { type: string }>(type: string) {
  const make = (fields: Omit<Action, "type">) => ({ type, ...fields }) as Action;
  return Object.assign(make, { type });
}

/** `Written` is the type of what was really written, so that a misspelt option is an error. */
export type Build<Args extends unknown[], Response, Payload, Written> = (
  ...args: Args
) => Call<Response, Payload> & Written & { [Unknown in Exclude<keyof Written, keyof Call>]: never };

function creator(
  key: typeof CALL_API | typeof CALL_API_SHARED,
  success: (type: string) => string,
  failure: (type: string) => string,
) {
  return <Args extends unknown[], Response, Payload, Written>(
    type: string,
    build: Build<Args, Response, Payload, Written>,
  ) => {
    const create = (...args: Args) => {
      const call: Call<Response, Payload> = build(...args);
      return { type, [key]: { ...call, type } } as ApiAction<Response, Payload>;
    };
    return Object.assign(create, {
      /** What the slices see when the request starts, succeeds or fails. */
      started: named<{ type: string; payload: Payload }>(type),
      success: named<ApiSuccessAction<Response, Payload>>(success(type)),
      failure: named<ApiFailureAction<Payload>>(failure(type)),
    });
  };
}

/**
 * Defines a request:
 *
 *     getMe: request("GET_ME", () => ({ endpoint: "me", schema: Schemas.USER })),
 *
 * Screens dispatch `getMe()` and await its result; slices respond to `getMe.success`.
 */
export const request = creator(CALL_API, successAction, errorAction);

/** The same for the social features that both apps share. */
export const sharedRequest = creator(CALL_API_SHARED, sharedSuccessAction, sharedErrorAction);

/** The header of a call whose body goes out as JSON. */
export const json = { "Content-Type": "application/json" };

/** The header of the requests that the servers answer in more than one form. */
export const acceptVersion = { "accept-version": "1.0.0" };
