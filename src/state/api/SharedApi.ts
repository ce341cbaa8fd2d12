import type { Call } from "./call";
import { type Build, json, sharedRequest } from "./request";

/** `complete` adds what all requests of this method have in common. */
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
 * For the requests that both apps share:
 *
 *     getSkills: SharedApi.get("GET_SKILLS", () => ({ endpoint: "me/skills" })),
 *
 * A post carries no token. The server knows the user from the session cookie.
 */
export const SharedApi = {
  get: kind((call) => ({ method: "GET", query: call.query ?? {}, headers: asJson(call) })),
  post: kind((call) => ({
    method: "POST",
    query: call.query ?? {},
    body: call.body ?? {},
    // Photo uploads set their own content type.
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

  /** The type of a local action of a shared slice. */
  sharedLocalAction: (type: string) => `SHARED__${type}`,

  /** Reads the signed-in user from either store. */
  normalizedStoreState: {
    me: ({ me }: { me: { user?: Partial<SignedInUser> | null } }): Partial<SignedInUser> => {
      const { id, active, firstName, lastName, language } = me.user ?? {};
      return { id, active, firstName, lastName, language };
    },
  },
};
