/*
 * Runs the business side of the store against answers that the tests write themselves, and
 * compares the state they leave. Each test builds a store of its own. `ask` sends an action and
 * gives it its answer at once, while `send` holds the request open and hands back a function that
 * answers it, so that a booking or another answer can come in between. The order of these calls is
 * what many tests are about: moving an answer before or after the booking changes what the state
 * should be.
 */
import { answerByHand } from "../answerByHand";
import { isSuccess } from "../api/call";
import { setAuthToken } from "../session";
import { clearData } from "../signOut";
import { createAppStore } from "../store";
import { BusinessActions } from "./actions";
import { aboutRole } from "./locations/bookingSettings";

const DAY = "2026-03-02";
const zone = "America/Los_Angeles";
/**
 * At the start of March Los Angeles is eight hours behind UTC, so 20:00Z is noon there and an
 * unchanged shift falls on `DAY` in both zones.
 */
const shift = (id: number, startsAt = `${DAY}T20:00:00Z`) => ({
  id,
  startsAt,
  locationTimezone: zone,
  status: "OPEN",
});
/**
 * Ids run on from `from`: `shifts(3, 11)` gives 11, 12 and 13, which is how a second page follows
 * ten shifts without overlapping them.
 */
const shifts = (count: number, from = 1) =>
  Array.from({ length: count }, (_, i) => shift(from + i));

/**
 * Keeps the output quiet, and is held in a constant because the test of card numbers searches what
 * was logged.
 */
const logged = jest.spyOn(console, "log").mockImplementation(() => {});

beforeEach(() => setAuthToken("token"));

const start = () => answerByHand(createAppStore("ZoroZuzeze"));

/**
 * The body can stay empty, as the answers are given by hand. One action serves several tests, with
 * a success as well as with a failure.
 */
const book = BusinessActions.createRecurringShifts(401, {} as never, { notify: [] });

test("a day is paged by what the server sent, and only a booking starts it again", async () => {
  const { ask, send, sent, dispatch, getState } = start();
  const page = (offset: number) => BusinessActions.findGigs(301, { offset }, DAY);
  const offset = () => getState().gigs.gigsOffset[DAY];

  await ask(page(0), { rows: shifts(10) });
  // Three things put shifts into the store without being a page of the day: a single shift, a fake
  // one, and a list asked for without a day. If the offset were counted from the shifts in the
  // store, it would pass 10 here, and the next page would skip some.
  await ask(BusinessActions.getGig(301, 50), shift(50));
  dispatch(BusinessActions.setFakeShifts([{ ...shift(0), id: "uniq-1", isFake: true } as never]));
  await ask(BusinessActions.findGigs(301, {}), { rows: shifts(30) });
  expect(offset()).toBe(10);

  // 10 + 3 makes 13. Reading the first page again ends at 10, which must not pull the offset back.
  await ask(page(10), { rows: shifts(3, 11) });
  await ask(page(0), { rows: shifts(10) });
  expect(offset()).toBe(13);

  // This page is asked for before the booking and answered after it. Its answer sets off another
  // request, which `sent` waits for and the last call answers. Neither may bring the offset back,
  // as 13 + 5 = 18 would count from a list that no longer holds.
  const late = await send(page(13));
  await ask(book, {});
  await (await sent(late({ rows: shifts(5, 14) })))({ rows: shifts(5, 14) });
  expect(offset()).toBeUndefined();
  // The first page read after the booking starts the count anew, at 10 and not at 13 or 18.
  await ask(page(0), { rows: shifts(10) });
  expect(offset()).toBe(10);

  await ask(page(10), { rows: [] });
  expect(getState().gigs.gigsLimitReached[DAY]).toBe(true);
});

test("a list that was under way when shifts were booked does not count as the new one", async () => {
  const { ask, send, sent, getState } = start();
  const list = () => BusinessActions.findGigs(301, {}, DAY);
  const earlier = await send(list());
  await ask(book, {});
  // Reading one shift in between must not pass for the new list either, so `needsFetching` has to
  // outlast it.
  await ask(BusinessActions.getGig(301, 1), shift(1));
  await (await sent(earlier({ rows: [] })))({ rows: [] });
  expect(getState().gigs).toMatchObject({ isFetching: false, needsFetching: true });

  // Sending a list asked for after the booking is what clears `needsFetching`, before any answer
  // is there. A failure must still end `isFetching`, or the list would look busy for good.
  const next = await send(list());
  expect(getState().gigs).toMatchObject({ isFetching: true, needsFetching: false });
  await next({ message: "No" }, 500);
  expect(getState().gigs.isFetching).toBe(false);
});

test("a shift stands on the day on which it starts where it takes place, also after a change", async () => {
  const { ask, getState } = start();
  // 07:30Z on the 3rd is 23:30 on the 2nd in Los Angeles, so the shift belongs to `DAY` although
  // its UTC date is a day later.
  const lateEvening = shift(1, "2026-03-03T07:30:00Z");
  await ask(BusinessActions.getGig(301, 1), { ...lateEvening, isProFavorited: true });
  expect(getState().gigs.byStartDate).toEqual({ [DAY]: [1] });

  // Half an hour later is midnight, which moves the shift to the 3rd. The old day keeps an empty
  // list, and the id must not stand under both days. The heart isn't in this answer and has to
  // survive the merge.
  const moved = { ...lateEvening, startsAt: "2026-03-03T08:00:00Z" };
  await ask(BusinessActions.updateGig(401, 1, {} as never), moved);
  expect(getState().gigs.byStartDate).toEqual({ [DAY]: [], "2026-03-03": [1] });
  expect(getState().gigs.byId[1]).toEqual({ ...moved, isProFavorited: true });

  // A 404 means that the shift is gone: it leaves both `byId` and the list of its day.
  await ask(BusinessActions.getGig(301, 1), { statusCode: 404 }, 404);
  expect(getState().gigs).toMatchObject({ byId: {}, byStartDate: { "2026-03-03": [] } });
});

test("another Pro or contact doesn't get the photo, the rating or the heart of the last one", async () => {
  const { ask, getState } = start();
  const read = async (answer: object) => {
    await ask(BusinessActions.getGig(301, 1), { ...shift(1), ...answer });
    return getState().gigs.byId[1];
  };
  const held = (by: number, user: object) => ({
    acceptedShiftOfferId: by,
    acceptedShiftOffer: { id: by, user },
  });
  const bens = held(2, { id: 102, photoUrl: "ben.jpg" });
  await read({ ...bens, isProFavorited: true, onsiteContactPhotoUrl: "dana.jpg" });
  // The offer id is still 2, so the Pro and the heart stay although the answer leaves them out.
  // The contact's photo isn't carried over.
  expect(await read({ acceptedShiftOfferId: 2 })).toEqual({
    ...shift(1),
    ...bens,
    isProFavorited: true,
  });
  // Offer 3 belongs to another user. Neither Ben's photo nor his heart may be left, and `toEqual`
  // would show them as extra fields.
  const anas = held(3, { id: 101 });
  expect(await read(anas)).toEqual({ ...shift(1), ...anas });
});

test("an ended series leaves the calendar, and so does a fake shift that has become a real one", async () => {
  const { ask, dispatch, getState } = start();
  const fake = (day: number, shiftRecurrenceId = 7) =>
    ({
      ...shift(0, `2026-03-0${day}T20:00:00Z`),
      id: `uniq-${shiftRecurrenceId}-${day}`,
      shiftRecurrenceId,
      isFake: true,
    }) as never;
  const shown = () => Object.values(getState().gigs.byStartDate).flat();

  dispatch(BusinessActions.setFakeShifts([fake(2), fake(3), fake(4), fake(4, 8)]));
  // A new set replaces the one before. The shift of the 2nd is missing from it and must go, not
  // stay beside the others.
  dispatch(BusinessActions.setFakeShifts([fake(3), fake(4), fake(4, 8)]));
  expect(shown()).toEqual(["uniq-7-3", "uniq-7-4", "uniq-8-4"]);
  // Series 7 ends after the 3rd: its shift at that very moment stays, the one of the 4th goes, and
  // series 8 isn't touched. The date is written with milliseconds and those of the shifts without,
  // so comparing them as text would put the shift of the 3rd after the end.
  dispatch(BusinessActions.cancelFakeShifts(7, "2026-03-03T20:00:00.000Z"));
  expect(shown()).toEqual(["uniq-7-3", "uniq-8-4"]);

  const series = BusinessActions.getOrganizationShiftRecurrences(301, { expand: [] });
  await ask(series, [{ id: 7 }, { id: 8 }]);
  await ask(series, []);
  expect(getState().gigs.shiftRecurrences).toEqual([]);
});

test("a month without shifts loses its dots, and a rated shift waits no longer", async () => {
  const { ask, getState } = start();
  const count = (month: string) => BusinessActions.getOrganizationShiftCountDaily(301, {}, month);
  // The answer for March also holds a day of April. The answer for April lacks that day and so
  // takes it away, and the empty one for March removes the 2nd, but not the 5th of April.
  await ask(count("2026-03"), { rows: [{ day: "2026-03-02" }, { day: "2026-04-01" }] });
  await ask(count("2026-04"), { rows: [{ day: "2026-04-05" }] });
  await ask(count("2026-03"), { rows: [] });
  expect(Object.keys(getState().gigs.gigCountByDay)).toEqual(["2026-04-05"]);

  // Shift 1 leaves by being rated and shift 2 because a rating is found. For shift 3 the look
  // finds none, so it goes on waiting.
  await ask(BusinessActions.getPendingShiftRatings(301), shifts(3));
  await ask(BusinessActions.createShiftRating(301, 1, {} as never), { id: 9, shiftId: 1 });
  // The answer to this one got lost, and it is looked up.
  await ask(BusinessActions.getShiftRating(301, 2), [{ id: 10, shiftId: 2 }]);
  await ask(BusinessActions.getShiftRating(301, 3), []);
  // Servers in trouble have refused nothing.
  await ask(BusinessActions.createShiftRating(301, 3, {} as never), { statusCode: 503 }, 503);
  expect(getState().ratings).toMatchObject({ pending: [shift(3)], refused: [] });
});

test("a late or failed answer never puts another location's card, contact or price into a booking", async () => {
  const { ask, send, getState } = start();
  // The answer for 401 arrives after the one for 402 and must land under its own location. The
  // failure for 403 leaves no entry, not even an empty list that would read as having no contacts.
  const late = await send(BusinessActions.findLocationOnsiteContacts(401));
  await ask(BusinessActions.findLocationOnsiteContacts(402), [{ id: 2 }]);
  await late([{ id: 1 }]);
  await ask(BusinessActions.findLocationOnsiteContacts(403), { message: "No" }, 500);
  expect(getState().onsiteContacts).toEqual({ 401: [{ id: 1 }], 402: [{ id: 2 }] });

  await ask(BusinessActions.getBillingAccountDefaultChargeMethod(1), { id: 11 });
  // An account without a default method is answered with null. `toEqual` doesn't tell an undefined
  // value from a missing key, so either would do here.
  await ask(BusinessActions.getBillingAccountDefaultChargeMethod(2), null);
  await ask(BusinessActions.setBillingAccountDefaultChargeMethod(3, 13), {
    defaultChargeMethodId: 13,
  });
  expect(getState().defaultBillingAccountPaymentMethod).toEqual({ 1: 11, 2: undefined, 3: 13 });

  // Role 110 was asked for and 200 is looked up: the attire of one role must not show for another
  // at the same location.
  await ask(BusinessActions.getLocationRoleAttire(401, 110), [{ id: 5 }]);
  expect(getState().attires[aboutRole(401, 200)]).toBeUndefined();

  const prices = BusinessActions.getW2Pricing(401, { role: 110, startsAt: "9", endsAt: "17" });
  await ask(prices, { breaks: [], bookingRates: [{ rate: 2000 }] });
  // It is asked for again while it is on screen, and servers in trouble don't take it away.
  await ask(prices, { statusCode: 503 }, 503);
  expect(Object.keys(getState().w2Pricing)).toHaveLength(1);
  // A 400 is a refusal of these very terms, so the old price must go, unlike after the 503.
  await ask(prices, { statusCode: 400 }, 400);
  expect(getState().w2Pricing).toEqual({});
});

test("an answer that brings nothing new changes nothing", async () => {
  const { ask, getState } = start();
  const poll = async () => {
    await ask(BusinessActions.findGigs(301, {}, DAY), { rows: shifts(2) });
    await ask(BusinessActions.getPendingShiftRatings(301), shifts(2));
    await ask(BusinessActions.getActivatedShift(301), shift(1));
    await ask(BusinessActions.getMe(), { id: 201, organizations: [{ id: 301 }] });
    await ask(BusinessActions.getOrgLocations(301), [{ id: 401, roles: [{ roleValue: 110 }] }]);
    await ask(BusinessActions.getOrganizationShiftCountDaily(301, {}, DAY.slice(0, 7)), {
      rows: [{ day: DAY }],
    });
    await ask(BusinessActions.findLocationOnsiteContacts(401), [{ id: 1 }]);
    // Only the flags of the gigs may change.
    const { gigs, ...slices } = getState();
    return Object.entries({ ...slices, ...gigs });
  };
  const before = await poll();
  const after = await poll();
  // Compares by identity, not by content: an equal object that was built anew counts as a change.
  // Parts are matched by position, which works as long as both polls list the keys in the same
  // order.
  expect(after.filter(([, part], i) => part !== before[i]?.[1])).toEqual([]);
});

test("an answer that leaves a list out, or writes null, means an empty one", async () => {
  const { ask, getState } = start();
  const lists = [
    BusinessActions.findGigs(301, {}, DAY),
    BusinessActions.getPendingShiftRatings(301),
    BusinessActions.getOrganizationShiftCountDaily(301, {}, DAY.slice(0, 7)),
    BusinessActions.getOrganizationShiftRecurrences(301, { expand: [] }),
    BusinessActions.getOrganizationBillingAccounts(301),
    BusinessActions.getOrgUsers(301),
    BusinessActions.findOrganizationPromoCodes(301),
    BusinessActions.findLocationOnsiteContacts(401),
  ];
  const before = getState();
  for (const answer of [{}, null]) {
    for (const list of lists) expect(isSuccess(await ask(list, answer))).toBe(true);
  }
  const { gigs, onsiteContacts, ...others } = getState();
  expect(gigs).toMatchObject({
    byId: {},
    gigsLimitReached: { [DAY]: true },
  });
  expect(onsiteContacts).toEqual({ 401: [] });
  // `before` fills in `gigs` and `onsiteContacts`, which were checked above, so this compares just
  // the remaining slices with their first state.
  expect({ ...before, ...others }).toEqual(before);
});

test("card and account numbers are only sent", async () => {
  const { ask, getState } = start();
  const card = { type: 200, cardNumber: "4242424242424242", cvc: "123" } as never;
  const result = await ask(BusinessActions.createChargeMethod(301, card), { id: 9, last4: "4242" });
  // Eight digits are searched for, so that the harmless `last4` of 4242 doesn't count as a find.
  // State, result and log are searched together.
  expect(JSON.stringify([getState(), result, logged.mock.calls])).not.toContain("42424242");
  expect(getState().methodEntities.methods[9]).toEqual({ id: 9, last4: "4242" });
});

test("a sign-out leaves nothing of the business", async () => {
  const { ask, dispatch, getState } = start();
  const fresh = getState();
  await ask(BusinessActions.findTypes(), { Role: [{ value: 110 }] });
  // Taken after the types were loaded, since these are to outlast the sign-out while the rest
  // returns to `fresh`.
  const { typeEntities } = getState();
  await ask(BusinessActions.getMe(), { id: 201, organizations: [{ id: 301 }] });
  await ask(BusinessActions.findGigs(301, {}, DAY), { rows: shifts(2) });
  await ask(BusinessActions.getMyPastPros(401), [{ userId: 101 }]);
  await ask(BusinessActions.findChargeMethods(301), [{ id: 9 }]);
  await ask(book, { message: "No" }, 500);
  dispatch(clearData());
  expect(getState()).toEqual({ ...fresh, typeEntities });
});
