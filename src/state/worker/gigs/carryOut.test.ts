/*
 * Checks that `carryOut` judges by the gig itself when the request doesn't succeed. Each row gives
 * the status of the accept request, with null for a lost answer, then the gig that the lookup
 * finds and the expected `isDone`.
 */
import type { Shift } from "#/domain/records/shift";
import { setAuthToken } from "../../session";
import { createAppStore } from "../../store";
import { WorkerActions } from "../actions";
import { carryOut } from "./carryOut";

const answer = (status: number, body: object) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { "Content-Type": "application/json" },
  });
const held = { id: 5, acceptedShiftOfferId: 9, acceptedShiftOfferUserId: 101 };
const taken = { ...held, acceptedShiftOfferUserId: 102 };

const isOurs = ({ acceptedShiftOfferUserId }: Shift) => acceptedShiftOfferUserId === 101;

// The two rows with 403 differ only in the holder, 101 or 102, and that alone turns the result
// around.
test.each([
  ["a lost answer to what happened", null, held, true],
  ["a lost answer to what another Pro did", null, taken, false],
  ["a second try after a lost answer", 403, held, true],
  ["a gig that another Pro took", 403, taken, false],
  ["what the server did before it failed", 500, held, true],
  ["a refusal", 400, taken, false],
])("%s", async (_name, status, gig, isDone) => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    // The lookup has to be told apart first, since it succeeds in each row whatever becomes of the
    // accept.
    if (String(input).includes("me/shifts/5")) return answer(200, gig);
    if (status === null) throw new TypeError("Network request failed");
    return answer(status, { statusCode: status, message: "No" });
  });
  await setAuthToken("token");
  const { dispatch } = createAppStore();
  const outcome = await dispatch(carryOut(5, WorkerActions.acceptOffer(9), isOurs));
  expect(outcome.isDone).toBe(isDone);
});
