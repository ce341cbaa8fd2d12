/*
 * Runs `acceptSuggestedGigs` against a real store while `fetch` is replaced, so requests, lookups
 * and doubts work together as in the app. The first test sends six offers to different ends and
 * checks how they are sorted. The second changes the signed-in worker while a lookup hangs, and
 * checks that the doubt stays with the worker it belongs to.
 */
import { setAuthToken } from "../../session";
import { clearData } from "../../signOut";
import { createAppStore } from "../../store";
import type { LoginRecord } from "../account/loginRecord";
import { SignInActions } from "../account/signIn";
import { acceptSuggestedGigs } from "./acceptSuggestedGigs";
import { recallDoubts } from "./doubts";

const ANA = 101;
const answer = (status: number, body: object) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { "Content-Type": "application/json" },
  });

test("each chosen gig has its own outcome, and a lost answer is looked up", async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    const address = String(input);
    // Only requests for a single offer have a digit here; the others go on to the gig addresses
    // below.
    const [, offerId] = address.match(/shift_offers\/(\d)/) ?? [];
    if (offerId === "1") return answer(200, { id: 1, shiftId: 11 });
    if (["2", "5", "6"].includes(String(offerId)))
      return answer(403, { statusCode: 403, message: "Taken" });
    if (offerId) throw new TypeError("No network");
    const [, shiftId] = address.match(/shifts\/(\d+)/) ?? [];
    // The list that is read again at the end has no gig id in its address.
    if (!shiftId) return answer(200, []);
    // It may have been this worker who took it, with another phone.
    if (shiftId === "15") throw new TypeError("No network");
    // The business was first. Nobody holds such a gig, and the servers needn't say so.
    if (shiftId === "16") return answer(200, { id: 16, status: "CANCELED" });
    // Offers 2, 3 and 4 are decided here: gig 13 is Ana's, so the lost answer to offer 3 counts as
    // confirmed. Nobody holds 12 and 14, so 2 stays refused and 4 failed.
    const holder = shiftId === "13" ? ANA : null;
    const held = { acceptedShiftOfferId: holder, acceptedShiftOfferUserId: holder };
    return answer(200, { id: Number(shiftId), ...held });
  });
  await setAuthToken("token");

  const chosen = [1, 2, 3, 4, 5, 6].map((id) => ({ id, shiftId: 10 + id }));
  const { dispatch } = createAppStore();
  // Offer 5 was refused with 403 like 2 and 6, but its lookup fails too, so it ends among the
  // failed instead of the taken.
  expect(await dispatch(acceptSuggestedGigs(chosen, ANA))).toEqual({
    confirmed: [chosen[0], chosen[2]],
    taken: [chosen[1], chosen[5]],
    failed: [chosen[3], chosen[4]],
    error: expect.any(String),
  });
});

test("whoever signs in next hears nothing of a gig that is in doubt, but its worker does", async () => {
  let cutOff = () => {};
  const isCutOff = new Promise<void>((done) => (cutOff = done));
  jest.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
    // The accept fails at once, while the lookup after it hangs until `cutOff` is called.
    if (!String(input).includes("shift_offers")) await isCutOff;
    throw new TypeError("No network");
  });
  const { dispatch, getState } = createAppStore();
  async function signIn(id: number) {
    dispatch(clearData());
    await setAuthToken(`of ${id}`);
    dispatch(SignInActions.setUserData({}, { id } as LoginRecord));
    // `recallDoubts` compares the stored owner with `me.id`, so the worker has to be in the store
    // before it runs.
    await dispatch(recallDoubts());
  }
  await signIn(ANA);
  const accepting = dispatch(acceptSuggestedGigs([{ id: 1, shiftId: 11 }], ANA));
  // Lets the accept fail and its lookup begin before the worker changes.
  await new Promise((done) => setTimeout(done, 5));
  await signIn(103);
  cutOff();
  await accepting;
  expect(getState().doubtfulGigs).toEqual({});
  await signIn(ANA);
  // The doubt was stored with `isUnderWay: true`; recalling it leaves that out, and the reducer
  // falls back to false.
  expect(getState().doubtfulGigs).toEqual({ 11: { wish: "accept", isUnderWay: false } });
});
