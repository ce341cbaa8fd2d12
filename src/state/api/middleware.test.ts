/*
 * Dispatches actions on a real store against a spied `fetch`, then checks the result that comes
 * back, the request that went out, and what is left in the state and in storage. The tests create
 * their own stores, but the token, the stored data and the spy live outside of them. So the setup
 * clears storage and puts the token "old" in place before each test. Later tests depend on timing:
 * they end the session, sign in or send a second request while a first one still waits for its
 * answer.
 */
import { clearCookies } from "#/platform/network/cookies";
import { FormBody } from "#/platform/network/http";
import * as deviceStorage from "#/platform/storage/deviceStorage";
import { storage } from "#/platform/storage/storage";
import { strings } from "#/strings/tableB";
import { BusinessActions } from "../business/actions";
import { ExperimentActions } from "../experiments";
import {
  clearAllDataInDeviceStorage,
  getAuthToken,
  removeAuthToken,
  setAuthToken,
} from "../session";
import { createAppStore } from "../store";
import { WorkerActions } from "../worker/actions";
import { uploadLocation } from "../worker/locationService";
import type { ApiAction, Call } from "./call";
import { path } from "./path";
import { request, sharedRequest } from "./request";
import { SharedApi } from "./SharedApi";

const fetched = jest.spyOn(globalThis, "fetch");

type Answer = { status?: number; type?: string; body?: string; token?: string };

/**
 * Builds a new Response at each call, because a body can be read once. That is why the mocks call
 * this inside a function instead of sharing one object. Without arguments it is a success with an
 * empty JSON record. `exchange` takes a fresh token from JSON answers alone, so `token` has no
 * effect together with another `type`.
 */
const answer = ({ status = 200, type = "application/json", body = "{}", token }: Answer = {}) =>
  new Response(body, {
    status,
    headers: { "Content-Type": type, ...(token && { Authorization: token }) },
  });

/**
 * Reads a recorded request by its position, 0 being the first on the spy's record. If there was no
 * such call, the url becomes the text "undefined" and the headers are undefined, so an expectation
 * about the address fails instead of this helper.
 */
const sent = (call = 0) => {
  const [url, options] = fetched.mock.calls[call] ?? [];
  return { url: String(url), headers: options?.headers as Record<string, string> };
};

/**
 * Answers both a sign-in and the question who is signed in. The id 101 is what later tells Ana
 * from Ben, who has 102.
 */
const ana = JSON.stringify({ id: 101, firstName: "Ana", worker: { approved: true } });
/**
 * Returns an action creator, hence the double brackets in `call()()`: the first pair sets fields
 * of the request, the second makes the action. `more` is spread last, so it can also replace the
 * endpoint.
 */
const call = (more: Partial<Call> = {}) =>
  request("CALL", (): Call => ({ endpoint: "x", ...more }));
/**
 * The same for the shared middleware, whose results have types such as SHARED__CALL__SUCCESS. The
 * payload isn't sent. It is there so that a test can see it return with a success and with a
 * failure.
 */
const shared = (more: Partial<Call> = {}) =>
  sharedRequest("CALL", (): Call => ({ endpoint: "x", payload: "asked", ...more }));

beforeEach(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "error").mockImplementation(() => {});
  await clearAllDataInDeviceStorage();
  // Has to follow the clearing, which removes the token as well. Without a token, calls that need
  // one would end as MISSING_AUTH_TOKEN before they reach `fetch`.
  await setAuthToken("old");
  fetched.mockImplementation(async () => answer());
});

// A row holds an action, what `fetch` gives, and the part of the result that matters. A status in
// the error body wins: HTTP 500 with statusCode 403 becomes 403, while 500 with "{}" becomes -1,
// since `describeFailure` sees just the body. An error that isn't JSON falls back to the HTTP
// status, as with 502. JSON that breaks off after its opening brace counts as a lost connection,
// but the plain text "fine" as something unreadable.
test.each<[string, ApiAction, Answer | Error, object]>([
  [
    "an error names its own status",
    call()(),
    { status: 500, body: '{"statusCode":403,"message":"Too far"}' },
    { type: "CALL_FAILURE", errorCode: 403, error: "Too far" },
  ],
  [
    "an error without a status of its own has none",
    call()(),
    { status: 500, body: "{}" },
    { type: "CALL_FAILURE", errorCode: -1, error: "Something bad happened" },
  ],
  [
    "a page instead of an answer",
    call()(),
    { status: 502, type: "text/html", body: "<h1>Bad gateway</h1>" },
    { type: "CALL_FAILURE", errorCode: 502, error: "Something bad happened" },
  ],
  [
    "the page of a guest network, which counts as fetched",
    call()(),
    { type: "text/html", body: "\n<!doctype html><h1>Welcome</h1>" },
    { type: "CALL_FAILURE", error: strings.no_connection_to_kelvo, errorCode: -1 },
  ],
  [
    "the same to a shared call, under another type",
    shared()(),
    { type: "text/plain", body: "<html>" },
    { type: "SHARED__CALL__FAILURE", errorCode: -1 },
  ],
  ["a web server's OK", call()(), { type: "text/html", body: "OK" }, { response: "OK" }],
  [
    "an OK where the slices need a record",
    WorkerActions.acceptOffer(1),
    { type: "text/html", body: "OK" },
    { type: "ACCEPT_OFFER_FAILURE", error: strings.something_went_wrong, errorCode: -1 },
  ],
  [
    "no connection",
    call()(),
    new Error("Network request failed"),
    { type: "CALL_FAILURE", errorCode: -1, error: strings.no_connection_to_kelvo },
  ],
  [
    "an answer whose line broke halfway",
    call()(),
    { body: '{"fee":5000,"perShiftFees":[{"shiftId":7}' },
    { type: "CALL_FAILURE", errorCode: -1, error: strings.no_connection_to_kelvo },
  ],
  ["nothing at all", call()(), { type: "text/plain", body: "" }, { response: "" }],
  [
    "a record that the servers couldn't read",
    call()(),
    { body: '{"count":2,"rows":[null,{"id":5}]}' },
    { response: { count: 2, rows: [{ id: 5 }] } },
  ],
  [
    "a refusal to give what may be missing",
    call({ mayBeMissing: true })(),
    { status: 400, body: '{"statusCode":400,"message":"There is none."}' },
    { type: "CALL_SUCCESS", response: null },
  ],
  [
    "an empty record of what may be missing",
    call({ mayBeMissing: true })(),
    { body: "{}" },
    { type: "CALL_SUCCESS", response: null },
  ],
  [
    "no connection to what may be missing",
    call({ mayBeMissing: true })(),
    new Error("Network request failed"),
    { type: "CALL_FAILURE", errorCode: -1 },
  ],
  [
    "the address of an uploaded photo",
    call({ endpoint: "https://photos.example.com/put" })(),
    { type: "application/xml", body: "<Location/>" },
    { response: "<Location/>" },
  ],
  [
    "a text where a record was hoped for",
    call()(),
    { type: "text/plain", body: "fine" },
    { type: "CALL_FAILURE", errorCode: -1 },
  ],
  [
    "the same to a shared call",
    shared()(),
    { type: "text/plain", body: "fine" },
    { type: "SHARED__CALL__SUCCESS", response: "fine", payload: "asked" },
  ],
  [
    "a shared failure repeats what was asked",
    shared()(),
    { status: 404, body: '{"statusCode":404,"message":"Gone"}' },
    { type: "SHARED__CALL__FAILURE", errorCode: 404, error: "Gone", payload: "asked" },
  ],
])("answers become results: %s", async (_what, action, given, expected) => {
  fetched.mockImplementation(async () => {
    // A throw in an async function rejects its promise, as `fetch` does when there is no
    // connection. `exchange` replaces the reason with its own text, so the message of this error
    // never shows up in the result.
    if (given instanceof Error) throw given;
    return answer(given);
  });
  expect(await createAppStore().dispatch(action)).toMatchObject(expected);
});

// The lone mark comes from the empty query that `SharedApi.get` adds: an empty object is still
// truthy, so `urlOf` appends "?" and then nothing. In the last row `baseOf` looks at the service
// flags before it looks for "http", so the whole address lands behind the base of the service.
test.each<[string, ApiAction, string]>([
  [
    "a list repeats its key, null is bare, absent is left out",
    call({ query: { expand: ["a", "b"], c: null, d: undefined, e: "x y" } })(),
    "http://localhost:8080/api/x?expand=a&expand=b&c&e=x%20y",
  ],
  [
    "a shared question ends in a lone mark",
    SharedApi.get("CALL", (): Call => ({ endpoint: "x" }))(),
    "http://localhost:8080/api/x?",
  ],
  [
    "a service wins over a whole address",
    call({ endpoint: "https://a.example.com", experimentsService: true })(),
    "http://localhost:8080/experiments/https://a.example.com",
  ],
])("the address: %s", async (_what, action, url) => {
  await createAppStore().dispatch(action);
  expect(sent().url).toBe(url);
});

test("a text from a link stays one part of the path, or goes nowhere", async () => {
  const { dispatch } = createAppStore();
  const profile = request("CALL", (id: string): Call => ({ endpoint: path`users/${id}/profile` }));
  // The slashes and the question mark of the id get encoded, so the dots between them no longer
  // form a path segment of their own, and the check in `urlOf` lets the address pass.
  await dispatch(profile("5/../../me?x=ü"));
  expect(sent().url).toMatch("/users/5%2F..%2F..%2Fme%3Fx%3D%C3%BC/profile");

  // Encoding doesn't change dots, so these ids would give `users/./profile` and
  // `users/../profile`, which lead to another address. `urlOf` throws on them, and the message of
  // that error becomes the `error` of the failure.
  for (const id of [".", ".."]) {
    expect(await dispatch(profile(id))).toMatchObject({ error: "There is no such address." });
  }
  // Still the one request from above: both refusals came before anything was sent.
  expect(fetched).toHaveBeenCalledTimes(1);
});

test("a call that needs a token goes out with it, or not at all", async () => {
  const { dispatch } = createAppStore();
  await dispatch(call()());
  expect(sent().headers).toMatchObject({
    Authorization: "old",
    "X-Kelvo-Client": "work-app",
    "Cache-Control": "no-store",
  });

  await removeAuthToken();
  // The type is the bare constant for both kinds of call, without the name of the request.
  // `isUndone` and `isSignedOut` compare with it, so a prefix would break them.
  expect(await dispatch(call()())).toMatchObject({ type: "MISSING_AUTH_TOKEN" });
  expect(await dispatch(shared()())).toMatchObject({ type: "MISSING_AUTH_TOKEN" });
  expect(fetched).toHaveBeenCalledTimes(1);
});

test("a shared post goes out without a token, and keeps the type of a photo", async () => {
  const { dispatch } = createAppStore();
  const post = SharedApi.post("POST", (headers?: Record<string, string>) => ({
    endpoint: "x",
    headers,
    body: new FormBody({ text: "hello" }),
  }));
  // The answer offers a token although the post carried none. As `SharedApi.post` sets
  // `saveAuthToken` to false, storage must still be empty afterwards.
  fetched.mockImplementation(async () => answer({ token: "fresh" }));
  await removeAuthToken();
  expect(await dispatch(post())).toMatchObject({ type: "SHARED__POST__SUCCESS" });
  expect(sent().headers).not.toHaveProperty("Authorization");
  expect(await getAuthToken()).toBeNull();

  // Only the client that writes the form knows its boundary.
  await dispatch(post({ "Content-Type": "multipart/form-data" }));
  // The caller's multipart type replaces the JSON one in `SharedApi.post`, but must be gone by the
  // time `fetch` is called, so that `fetch` can write the header together with the boundary.
  expect(sent(1).headers).not.toHaveProperty("Content-Type");
  expect(fetched.mock.calls[1]?.[1]?.body).toBeInstanceOf(FormData);
});

test("a sign-in clears the cookies, goes out without the old token, and the next call has the new one", async () => {
  const { dispatch } = createAppStore();
  fetched.mockImplementation(async () => answer({ body: ana, token: "new" }));
  await dispatch(WorkerActions.login("ana@example.com", "password"));
  expect(clearCookies).toHaveBeenCalled();
  // The setup stored "old", so its absence here shows that the sign-in leaves out a token that
  // exists.
  expect(sent().headers).not.toHaveProperty("Authorization");
  await dispatch(call()());
  expect(sent(1).headers).toMatchObject({ Authorization: "new" });
});

test("a full phone, and one whose key store refuses, keep nobody signed out", async () => {
  // With reading and writing both failing, the token for the second call can come just from what
  // the running app holds in memory.
  jest.spyOn(deviceStorage, "write").mockRejectedValue(new Error("No space left on device"));
  jest.spyOn(deviceStorage, "read").mockRejectedValue(new Error("Could not decrypt the value"));
  const { dispatch } = createAppStore();
  fetched.mockImplementation(async () => answer({ body: ana, token: "new" }));
  await dispatch(WorkerActions.login("ana@example.com", "password"));
  await dispatch(call()());
  expect(sent(1).headers).toMatchObject({ Authorization: "new" });
  // The working functions have to be back before the clearing. The null at the end then shows that
  // the token in memory is gone too, not merely a stored one.
  jest.mocked(deviceStorage.write).mockRestore();
  jest.mocked(deviceStorage.read).mockRestore();
  await clearAllDataInDeviceStorage();
  expect(await getAuthToken()).toBeNull();
});

test("answers roll the token, unless the call says no or fails", async () => {
  const { dispatch } = createAppStore();
  fetched.mockImplementation(async () => answer({ token: "fresh" }));
  // This call neither sends the token nor keeps the one it is given, so "old" survives a
  // successful answer.
  await dispatch(BusinessActions.findTypes());
  expect(sent().headers).not.toHaveProperty("Authorization");
  expect(await getAuthToken()).toBe("old");

  // On an error status `exchange` throws before it gets to the `authorization` header, so a failed
  // answer can't replace the token.
  fetched.mockImplementation(async () => answer({ status: 500, token: "fresh" }));
  await dispatch(call()());
  expect(await getAuthToken()).toBe("old");

  fetched.mockImplementation(async () => answer({ token: "fresh" }));
  // Sending no token doesn't by itself stop the call from keeping one: `saveAuthToken` is left at
  // its default here, and "fresh" is stored.
  await dispatch(call({ authenticate: false })());
  expect(await getAuthToken()).toBe("fresh");
});

// The number is how often the list is requested. A change overtakes every try of the first row, so
// `askUntilCurrent` asks once and then repeats until its limit of 2, which makes 3. The position
// doesn't count as a change, so the first answer stands.
test.each<[string, ApiAction, number]>([
  ["a change, whose answer gets lost too", call({ method: "PUT" })(), 3],
  ["a position, which changes no list", uploadLocation(101, { lat: 1, lng: 2 }), 1],
])("a list is asked for again if something overtakes it: %s", async (_what, other, times) => {
  const { dispatch } = createAppStore();
  let asked = 0;
  fetched.mockImplementation(async (_address, options) => {
    // Loses the answer of the overtaking request, which must count as a change all the same. This
    // branch also ends the recursion: `other` is dispatched from within this mock and comes
    // through it again.
    if (options?.method !== "GET") throw new TypeError("Network request failed");
    asked += 1;
    // Awaited before the list is answered, so that the change falls between the question and its
    // answer. Dispatched afterwards, it would overtake nothing.
    await dispatch(other);
    return answer({ body: "[]" });
  });
  expect(await dispatch(WorkerActions.findGigs())).toMatchObject({ response: { result: [] } });
  expect(asked).toBe(times);
});

describe("a request that outlives its session", () => {
  /** Holds the answer back until the test lets it come. */
  function hold() {
    // Does nothing until `fetch` is called, which puts the real release in its place. A test that
    // releases too early would wait for its result in vain.
    let release = (_answer: Answer) => {};
    // Holds back one request. Those after it get the standing implementation, so a second sign-in
    // can finish while the first is held.
    fetched.mockImplementationOnce(
      () => new Promise((done) => (release = (late) => done(answer(late)))),
    );
    // Looks up `release` when it is called. Returning the variable itself would hand out the empty
    // function from above.
    return (late: Answer) => release(late);
  }
  // Gives the request time to reach `fetch`, since reading the token is asynchronous. The session
  // has to change after the request went out, not before.
  const sending = () => new Promise((done) => setTimeout(done, 5));

  test("stores no token, signs nobody in, and its 401 signs nobody out", async () => {
    const { dispatch, getState } = createAppStore();
    for (const late of [
      { body: ana, token: "live" },
      { status: 401, body: '{"statusCode":401}' },
    ]) {
      const release = hold();
      const result = dispatch(WorkerActions.getMe());
      await sending();
      await clearAllDataInDeviceStorage();
      release(late);
      // Also in the round with the 401 the code is -1. With 401 `isSessionOver` would be true, and
      // a late answer could end a session that began in the meantime.
      expect(await result).toMatchObject({ type: "GET_ME_FAILURE", errorCode: -1 });
      expect([await getAuthToken(), await storage.get("user")]).toEqual([null, null]);
      expect(getState().me).toMatchObject({ id: null, isLoggedIn: null });
      // The clearing took the token away, and the next round needs one for its request to go out.
      await setAuthToken("old");
    }
  });

  test("loses to the sign-in that came first", async () => {
    const { dispatch, getState } = createAppStore();
    const release = hold();
    const slow = dispatch(WorkerActions.login("ben@example.com", "password"));
    await sending();
    // Ben's request has already used up the held answer, so this one serves Ana, whose sign-in is
    // complete before Ben's answer arrives.
    fetched.mockImplementation(async () => answer({ body: ana, token: "of Ana" }));
    await dispatch(WorkerActions.login("ana@example.com", "password"));
    release({ body: '{"id":102,"worker":{}}', token: "of Ben" });
    await slow;
    // If the last answer won, this would be 102, and the token "of Ben".
    expect(getState().me.id).toBe(101);
    expect(await getAuthToken()).toBe("of Ana");
  });

  test("still counts where it belongs to no session", async () => {
    const { dispatch, getState } = createAppStore();
    const release = hold();
    const types = dispatch(WorkerActions.findTypes());
    await sending();
    // The same clearing that makes the answer to `getMe` worthless. The list of roles is the same
    // for everybody, so its late answer still has to reach the state, filed under its `value`,
    // 200.
    await clearAllDataInDeviceStorage();
    release({ body: '{"Role":[{"value":200,"name":"Bartender"}]}' });
    await types;
    expect(getState().entities.roles[200]).toMatchObject({ name: "Bartender" });
  });
});

test("an experiment asks for each property, and keeps the others it knows", async () => {
  const { dispatch, getState } = createAppStore();
  fetched.mockImplementation(async () =>
    answer({ body: '{"feedEnabled":true,"feedUGCEnabled":false}' }),
  );
  const out = ["feedEnabled", "feedUGCEnabled"] as const;
  await dispatch(
    ExperimentActions.getMeExperiment("Feed", { userId: 0, out: [...out], authenticate: false }),
  );
  // The user id 0 must stay in the address: `encodeQuery` drops undefined, not everything falsy.
  // The list of properties repeats the key `out` for each name.
  expect(sent().url).toMatch(/experiment\/Feed\?userId=0&out=feedEnabled&out=feedUGCEnabled/);
  await dispatch(ExperimentActions.getMeExperiment("Feed", { out: "feedRankingName" }));
  expect(getState().me.experiments.Feed).toMatchObject({
    feedEnabled: true,
    feedUGCEnabled: false,
  });
});
