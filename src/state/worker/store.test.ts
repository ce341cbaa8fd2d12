/*
 * Drives the worker's part of a real store with its own actions and checks the state that comes
 * out. `answerByHand` lets a test play the server: `ask` takes an action with its answer and, for
 * failures, a status, while `send` returns a function that delivers the answer later. So a test
 * can decide which of two answers arrives first. Stores aren't shared between tests, since each
 * one creates its own.
 */
import { storage } from "#/platform/storage/storage";
import { answerByHand } from "../answerByHand";
import { CALL_API } from "../api/call";
import { setAuthToken } from "../session";
import { clearData } from "../signOut";
import { createAppStore } from "../store";
import { WorkerActions } from "./actions";
import { owesInterviewReview } from "./hiring";

const ME = 101;
const RIVAL = 103;

beforeEach(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  await setAuthToken("token");
});

const start = () => answerByHand(createAppStore());
const me = (more: object = {}) => ({
  id: ME,
  firstName: "Ana",
  worker: { approved: true },
  ...more,
});

async function signedIn() {
  const store = start();
  await store.ask(WorkerActions.getMe(), me());
  return store;
}

/**
 * Without a holder both fields are null, as `null && id * 10` stays null. With the default holder,
 * gig 3 has the offer id 30 and the user id 101.
 */
const gig = (id: number, holder: number | null = ME) => ({
  id,
  acceptedShiftOfferId: holder && id * 10,
  acceptedShiftOfferUserId: holder,
});

/**
 * The count is 100 however few rows there are. A test below expects `hasMore` to be false after 3
 * rows, so the end of the list must not be read off the count.
 */
const offers = (from: number, length: number) => ({
  count: 100,
  rows: Array.from({ length }, (_, i) => ({
    id: from + i,
    shiftId: from + i,
    shift: gig(from + i, null),
  })),
});

describe("the list of offers", () => {
  // How many offers the reader sees, and how many are known.
  const shown = ({ offers: { ids, all } }: ReturnType<ReturnType<typeof start>["getState"]>) => [
    ids.length,
    all.length,
  ];
  const ask = WorkerActions.findOffers;

  test("fetches a page ahead, shows news at once, and never gets shorter under the reader's finger", async () => {
    const { ask: put, dispatch, getState } = start();
    await put(ask({ limit: 40 }), offers(1, 40));
    // At each check in this test the shown list is 20 shorter than the known one: 40 - 20, 45 -
    // 20, 65 - 20 and, after the refresh with two new ids, 67 - 20.
    expect(shown(getState())).toEqual([20, 40]);
    await put(ask({ offset: 40 }), offers(41, 5));
    expect(shown(getState())).toEqual([25, 45]);
    dispatch(WorkerActions.loadPreOffers());
    await put(ask({ offset: 45 }), offers(46, 20));
    expect(shown(getState())).toEqual([45, 65]);
    await put(ask({ limit: 40 }), offers(99, 2));
    expect(shown(getState())).toEqual([47, 67]);
    expect(getState().offers.ids).toContain(99);

    const before = getState();
    await put(ask({ limit: 40 }), offers(1, 40));
    // `toBe` asks for the very same arrays. A refresh with known ids that built equal copies would
    // fail here, and would make whatever depends on these arrays work again for nothing.
    expect(getState().offers.all).toBe(before.offers.all);
    expect(getState().offers.ids).toBe(before.offers.ids);
  });

  test("goes on after its end when a refresh brings a whole page", async () => {
    const { ask: put, getState } = start();
    // Three rows where 40 were asked for mean that the list has ended. The full page further down
    // takes that back.
    await put(ask({ limit: 40 }), offers(1, 3));
    expect(getState().offers.hasMore).toBe(false);
    await put(ask({ limit: 40 }), offers(1, 40));
    expect(getState().offers.hasMore).toBe(true);
    // As many have come before it, and still the next page begins later.
    await put(ask({ offset: 20, limit: 40 }), offers(1, 40));
    // Counted from the request, 20 + 40 = 60, though only the ids 1 to 40 are known.
    expect(getState().offers).toMatchObject({ readTo: 60, hasMore: true });
    // Others have taken so many that it ends within what is known.
    await put(ask({ offset: 20, limit: 40 }), offers(31, 10));
    expect(getState().offers.hasMore).toBe(false);
  });

  test("starts again with the first request after the filter has changed", async () => {
    const { ask: put, send, dispatch, getState } = start();
    await put(ask(), offers(1, 3));
    // Asked before the filter changes, and answered only after the request with the new filter has
    // gone out.
    const late = await send(ask());
    dispatch(WorkerActions.invalidateOffers());
    // The first request with the new filter fails. The one after it must still count as a new
    // start, which `newFetch` shows below.
    await put(ask({ roles: "200" }), { statusCode: 500 }, 500);
    const fresh = await send(ask({ roles: "200" }));
    await late(offers(1, 3));
    // The late answer belongs to the old filter. Its offers 1 to 3 must not get in, and it must
    // not end the waiting for the fresh one either.
    expect(getState().offers).toMatchObject({ isFetching: true, newFetch: true, all: [] });
    await fresh(offers(7, 2));
    expect(getState().offers).toMatchObject({ isFetching: false, newFetch: false, all: [7, 8] });
  });

  test("takes only whole numbers for roles", () => {
    // The second role isn't a whole number, so it is dropped. Otherwise its "&limit=1" would
    // become a parameter of its own in the endpoint. A false `favoritesOnly` adds nothing to the
    // query.
    const action = ask({ roles: "100,110&limit=1", favoritesOnly: false });
    expect(action).toMatchObject({
      [CALL_API]: { endpoint: "me/shift_offers?roles=100", query: { limit: 100, offset: 0 } },
    });
  });
});

describe("the worker's gigs", () => {
  test("are those the worker holds, wherever they were accepted or lost", async () => {
    const { ask, getState } = await signedIn();
    const ids = () => getState().gigs.ids;
    await ask(WorkerActions.findGigs(), [gig(1), gig(2), gig(3)]);
    // Gig 1 is missing from this list and yet stays, so absence from a list doesn't count as a
    // loss. Only the single answers below, with no holder or another one, take gigs 1 and 2 away.
    await ask(WorkerActions.findGigs(), [gig(2), gig(3)]);
    expect(ids()).toEqual([1, 2, 3]);
    await ask(WorkerActions.getGig(1), gig(1, null));
    await ask(WorkerActions.getGig(2), gig(2, RIVAL));
    await ask(WorkerActions.getGig(4), gig(4));
    expect(ids()).toEqual([3, 4]);

    await ask(WorkerActions.findOffers(), offers(50, 2));
    await ask(WorkerActions.acceptOffer(50), { id: 50, shiftId: 50 });
    expect(ids()).toEqual([3, 4, 50]);
    // An accepted offer leaves the offers and its shift joins the gigs. Giving it back reverses
    // both, and 50 stands before 51 again.
    expect(getState().offers.all).toEqual([51]);
    await ask(WorkerActions.unacceptOffer(50), { id: 50, shiftId: 50 });
    expect(ids()).toEqual([3, 4]);
    expect(getState().offers.all).toEqual([50, 51]);
  });

  test("are asked for again after a change, also if a list was under way", async () => {
    const { ask, send, sent, getState } = await signedIn();
    const needsFetching = () => getState().gigs.needsFetching;
    const late = await send(WorkerActions.findGigs());
    await ask(WorkerActions.acceptOffer(50), { id: 50, shiftId: 50 });
    // `sent` catches the request that the store makes by itself when the outdated list arrives.
    // That list was asked for before the acceptance and still shows gig 50 without a holder.
    const again = await sent(late([gig(50, null)]));
    await again([gig(50)]);
    expect(getState().gigs.ids).toEqual([50]);
    // Still true after the second list. The next request clears it, even though it fails.
    expect(needsFetching()).toBe(true);
    await ask(WorkerActions.findGigs(), { statusCode: 500 }, 500);
    expect(getState().gigs).toMatchObject({ isFetching: false, needsFetching: false });
  });
});

test("complete lists replace the held ones, an empty one too, and a failure changes nothing", async () => {
  const { ask, getState } = start();
  const jobs = () => Object.keys(getState().entities.workHistory);
  const { getWorkHistory } = WorkerActions;
  await ask(getWorkHistory(), [{ id: 1 }, { id: 2 }]);
  await ask(getWorkHistory(), [{ id: 2 }]);
  await ask(getWorkHistory(), { statusCode: 500 }, 500);
  expect(jobs()).toEqual(["2"]);
  await ask(getWorkHistory(), []);
  expect(jobs()).toEqual([]);
});

test("a new job stands there once, also when the profile brought it before its own answer", async () => {
  const { ask, send, getState } = await signedIn();
  const job = { id: 7, name: "Nopa", position: 1, startedAt: "2020-01-01", endedAt: null };
  // The answer to the save is held back until the profile has brought job 7. The save must then
  // find it by its id instead of adding it a second time.
  const save = await send(WorkerActions.saveWorkHistory(job));
  await ask(WorkerActions.getMe(), me({ workHistoryActive: [job] }));
  await save(job);
  expect(getState().entities.user?.[ME]?.workHistoryActive).toHaveLength(1);
});

test("an answer with less of the worker takes nothing away", async () => {
  const { ask, getState } = start();
  const address = { line1: "12 Valencia St", line2: "4B" };
  const worker = { approved: true, groupId: 2, address };
  await ask(WorkerActions.getMe(), me({ worker, userSkills: [{ skillId: 2 }] }));
  // Leaves out the worker and the skills, which must both survive. The null last name becomes an
  // empty text in `me`.
  const less = { id: ME, termsAccepted: true, lastName: null };
  await ask(WorkerActions.acceptMemberTermsOfService(), less);
  expect(getState().entities.user?.[ME]).toMatchObject({ worker, userSkills: [{ skillId: 2 }] });
  expect(getState().me).toMatchObject({
    isLoggedIn: true,
    firstName: "Ana",
    lastName: "",
    approved: true,
    groupId: 2,
    formattedUserAddress: "12 Valencia St 4B",
  });
});

test("polls that bring nothing new change nothing", async () => {
  const { ask, getState } = start();
  const poll = async () => {
    await ask(WorkerActions.getMe(), me({ workHistory: [{ id: 1 }] }));
    await ask(WorkerActions.findGigs(), [{ ...gig(1), location: { id: 7 }, rates: [{ rate: 1 }] }]);
    await ask(WorkerActions.getWorkHistory(), [{ id: 1 }]);
    await ask(WorkerActions.getApprovedRolesEquipment(), [{ role: 110, equipment: 10 }]);
    await ask(WorkerActions.getWorkerCancellationCount(), { regularInfractionCount: 1 });
    await ask(WorkerActions.getMeGigContacts(1), [{ userId: 201 }]);
    await ask(WorkerActions.findTypes(), { Role: [{ value: 110 }] });
  };
  // Of the gigs only the ids are compared, so their other fields may change from poll to poll. All
  // other parts of the state count as a whole.
  const parts = ({ gigs, ...others }: ReturnType<typeof getState>) => [
    gigs.ids,
    ...Object.values(others),
  ];
  await poll();
  // The first poll fills the state and the second brings equal answers in new objects. Each part
  // must then be the same object as before, since `toBe` doesn't accept an equal copy.
  const before = parts(getState());
  await poll();
  for (const [i, part] of parts(getState()).entries()) expect(part).toBe(before[i]);
});

test("a sign-out leaves nothing of the worker", async () => {
  const { ask, dispatch, getState } = await signedIn();
  // The measure for the end of the test: the state of a store that nobody has used. A new part of
  // the state that a sign-out forgets fails the comparison as soon as something here fills it.
  const fresh = createAppStore().getState();
  await ask(WorkerActions.findGigs(), [gig(1)]);
  await ask(WorkerActions.findOffers(), offers(1, 3));
  await ask(WorkerActions.getMeInterviews({ limit: 10 }), { rows: [{ id: 1, startsAt: "2999" }] });
  await ask(WorkerActions.getMePaymentRecordsPending(), [{ id: 1 }]);
  await ask(WorkerActions.updateMe({}), { statusCode: 400, message: "No" }, 400);
  dispatch(WorkerActions.setSignDocsAttributes({ ssn: "123456789" }));
  dispatch(WorkerActions.setLocation("home", { lat: 1, lng: 2 }));
  dispatch(WorkerActions.setHiringTab(2));
  dispatch(clearData());
  // Nobody has asked about the sign-up yet, so the next one does.
  expect(getState()).toEqual(fresh);
});

test("only who is on the waitlist is told so", async () => {
  const { ask, getState } = start();
  await ask(WorkerActions.addToWaitlist(1), { statusCode: 500 }, 500);
  expect(getState().navigation.waitlistedGigId).toBeNull();
  await ask(WorkerActions.addToWaitlist(1), {});
  expect(getState().navigation.waitlistedGigId).toBe(1);
});

test("openings follow the latest filter, and a booked, cancelled or rated interview shows at once", async () => {
  const { ask, dispatch, getState } = start();
  const page = (...ids: number[]) => ({ rows: ids.map((id) => ({ id })) });
  const ids = () => getState().hiring.positions?.map(({ id }) => id);
  await ask(WorkerActions.getMePositions({ limit: 2 }), page(1, 2));
  // The second page begins with 2 once more, as happens when the list moves between two requests.
  // It must be there once.
  await ask(WorkerActions.getMePositions({ limit: 2, offset: 2 }), page(2, 3));
  expect(ids()).toEqual([1, 2, 3]);
  dispatch(WorkerActions.invalidatePositions());
  await ask(WorkerActions.getMePositions({ limit: 2 }), page(9));
  expect(ids()).toBeUndefined();

  const past = { id: 1, startsAt: "2020-01-01", endsAt: "2020-01-01", status: "" };
  dispatch(WorkerActions.interviewsRead([{ ...past, candidateReviewedAt: null }]));
  expect(owesInterviewReview(getState().hiring)).toBe(true);
  dispatch(WorkerActions.interviewReviewed({ id: 1, at: "2020-01-02" }));
  expect(owesInterviewReview(getState().hiring)).toBe(false);
  // Booking adds interview 2 and cancelling removes interview 1, both without another list from
  // the server.
  dispatch(WorkerActions.interviewBooked({ id: 2, startsAt: "2999", endsAt: "2999", status: "" }));
  dispatch(WorkerActions.interviewCanceled(1));
  expect(getState().hiring.interviews?.map(({ id }) => id)).toEqual([2]);
});

test("an unfinished sign-up waits on the device, also while the store forgets it", async () => {
  const { dispatch } = start();
  dispatch(WorkerActions.setRegistrationPage(4));
  dispatch(WorkerActions.setProfile({ firstName: "Ana" }));
  dispatch(WorkerActions.setProfile({ phone: "+1" }));
  // Clears the store but not the device, where the page is kept as the text "4" and the two
  // profile changes are merged into one object.
  dispatch(WorkerActions.clearOnBoardingData());
  expect(await storage.get("registrationPage")).toBe("4");
  expect(await storage.get("profile")).toBe('{"firstName":"Ana","phone":"+1"}');
});
