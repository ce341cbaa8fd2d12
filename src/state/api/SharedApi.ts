import type { Call } from "./call";
import { type Build, json, sharedRequest } from "./request";

/** A kind of shared request: `complete` adds to a call what all of its kind have in common. */
const kind =
  (complete: (call: Call) => Partial<Call>) =>
  <Args extends unknown[], Response, Payload, Written>(
    type: string,
    build: Build<Args, Response, Payload, Written>,
  ) =>
    sharedRequest(type, (...args: Args): Call<Response, Payload> => {
      const call = build(...args);
      const completed = { payload: {}, ...call, ...complete(call) };
      return completed as Call<Response, Payload>;
    });

const asJson = ({ headers }: Call) => ({ ...headers, ...json });

type SignedInUser = {
  id: number;
  active: boolean;
  firstName: string;
  lastName: string;
  language: string;
};

/**
 * Makes the creators of the requests that both apps share:
 *
 *     getSkills: SharedApi.get("GET_SKILLS", () => ({ endpoint: "me/skills" })),
 *
 * A post goes out without the token, and the session's cookie says who asks.
 */
export const SharedApi = {
  get: kind((call) => ({ method: "GET", query: call.query ?? {}, headers: asJson(call) })),
  post: kind((call) => ({
    method: "POST",
    query: call.query ?? {},
    body: call.body ?? {},
    // A photo brings a type of its own.
    headers: { ...json, ...call.headers },
    authenticate: false,
    saveAuthToken: false,
  })),
  put: kind((call) => ({
    method: "PUT",
    query: call.query ?? {},
    body: call.body ?? {},
    headers: asJson(call),
  })),
  del: kind((call) => ({ method: "DELETE", body: call.body ?? {}, headers: asJson(call) })),

  /** The type of an action that a shared slice takes from the app itself. */
  sharedLocalAction: (type: string) => `SHARED__${type}`,

  /** Who is signed in, read the same way in both stores. */
  normalizedStoreState: {
    me: ({ me }: { me: { user?: Partial<SignedInUser> | null } }): Partial<SignedInUser> => {
      const { id, active, firstName, lastName, language } = me.user ?? {};
      return { id, active, firstName, lastName, language };
    },
  },
};
