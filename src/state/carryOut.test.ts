/*
 * Checks that a request which changes something ends with the truth when its answer is lost, late
 * or a refusal. A mocked `fetch` plays the servers: one address answers the look at the shift, and
 * whatever else is sent counts as the try itself. The tests then compare the outcome, or how often
 * the try went out. The last test leaves the network aside and checks the turns that such requests
 * take.
 */
import type { Shift } from "#/domain/records/shift";
import { isSuccess } from "./api/call";
import { carryOut } from "./carryOut";
import { actInTurn } from "./inTurn";
import { setAuthToken } from "./session";
import { createAppStore } from "./store";
import { WorkerActions } from "./worker/actions";
import { gigIs } from "./worker/gigs/gigIs";

const answer = (status: number, body: object) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { "Content-Type": "application/json" },
  });
const held = { id: 5, acceptedShiftOfferId: 9, acceptedShiftOfferUserId: 101 };
const taken = { ...held, acceptedShiftOfferUserId: 102 };

/**
 * Asks who holds the shift, not whether it is taken. Otherwise a gig that went to another Pro
 * would pass for a success.
 */
const isOurs = ({ acceptedShiftOfferUserId }: Shift) => acceptedShiftOfferUserId === 101;

beforeEach(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  await setAuthToken("token");
});

// Each row gives the status of the try, with null for no answer at all, then the shift that the
// look finds, and whether this counts as done. With 403 and with no answer the status is the same
// in two rows, so the look alone decides.
test.each([
  ["a lost answer to what happened", null, held, true],
  ["a lost answer to what another Pro did", null, taken, false],
  ["a second try after a lost answer", 403, held, true],
  ["a gig that another Pro took", 403, taken, false],
  ["what the server did before it failed", 500, held, true],
  ["a refusal", 400, taken, false],
])("%s", async (_name, status, gig, isDone) => {
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    if (String(input).includes("me/shifts/5")) return answer(200, gig);
    if (status === null) throw new TypeError("Network request failed");
    return answer(status, { statusCode: status, message: "No" });
  });
  const { dispatch } = createAppStore();
  const outcome = await dispatch(carryOut(WorkerActions.acceptOffer(9), gigIs(5, isOurs)));
  expect(isSuccess(outcome)).toBe(isDone);
});

test("what may have been done is not sent again before somebody has looked", async () => {
  const { dispatch } = createAppStore();
  let isOnline = false;
  let sent = 0;
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    if (!String(input).includes("me/shifts/5")) sent += 1;
    if (!isOnline) throw new TypeError("Network request failed");
    return answer(200, held);
  });
  const accept = async () =>
    isSuccess(await dispatch(carryOut(WorkerActions.acceptOffer(9), gigIs(5, isOurs))));

  // The first try is sent and lost. The second waits for it, can't look either, and fails without
  // sending anything. Once online, the third finds the shift held and succeeds, so `sent` stays at
  // 1.
  expect(await Promise.all([accept(), accept()])).toEqual([false, false]);
  isOnline = true;
  expect([await accept(), sent]).toEqual([true, 1]);
});

// Both looks give a clear no: one reads a shift held by user 102, the other is refused, which
// `whether` takes as false. Only a look without any answer, which gives undefined, would hold the
// next try back.
test.each([
  ["says that it wasn't done", 200, taken],
  ["is refused", 404, { statusCode: 404 }],
])("a request that got lost goes out again when the look %s", async (_name, status, body) => {
  const { dispatch } = createAppStore();
  let sent = 0;
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    if (String(input).includes("me/shifts/5")) return answer(status, body);
    sent += 1;
    throw new TypeError("Network request failed");
  });
  const accept = () => dispatch(carryOut(WorkerActions.acceptOffer(9), gigIs(5, isOurs)));
  await accept();
  await accept();
  expect(sent).toBe(2);
});

test("what waits for another try is not sent for whoever signs in meanwhile", async () => {
  const { dispatch } = createAppStore();
  let sent = 0;
  let fail = () => {};
  jest.spyOn(globalThis, "fetch").mockImplementation(() => {
    sent += 1;
    // The request hangs until `fail` is called, so the token can change while it is under way.
    return new Promise((_, reject) => (fail = () => reject(new TypeError("Aborted"))));
  });
  const accept = () => dispatch(carryOut(WorkerActions.acceptOffer(9), gigIs(5, isOurs)));
  const tries = [accept(), accept()];
  // Gives the first try time to reach `fetch`. Before that `fail` does nothing, and calling it
  // would leave the test hanging.
  await new Promise((done) => setTimeout(done, 5));
  await setAuthToken("of somebody else");
  fail();
  expect(await Promise.all(tries)).toMatchObject([{ isOutlived: true }, { isOutlived: true }]);
  expect(sent).toBe(1);
});

test("a second edit of a record doesn't undo the first one, which is under way", async () => {
  let stored = { name: "Hollis Bakery", phone: "" };
  // The pause between reading and writing is where edits could cross. If both read at once, the
  // second would write back the old name along with its phone number. In turn, it reads what the
  // first has stored.
  const edit = actInTurn("business 1", async (typed: Partial<typeof stored>) => {
    const read = stored;
    await new Promise((done) => setTimeout(done, 5));
    stored = { ...read, ...typed };
  });
  await Promise.all([edit({ name: "Hollis & Sons" }), edit({ phone: "+14155550310" })]);
  expect(stored).toEqual({ name: "Hollis & Sons", phone: "+14155550310" });
});
