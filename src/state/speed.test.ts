/*
 * Measures how long the root reducers take to put a page of 1,000 records into a state that holds
 * 5,000, and divides it by the time of parsing the same text. The ratio makes the limit depend
 * less on the speed of the machine. Offers go through `normalize` and the worker reducer, shifts
 * straight into the business reducer. The held states are built once, when the module loads, and
 * each round starts from them again.
 */
import { performance } from "node:perf_hooks";
import type { Action } from "@reduxjs/toolkit";
import { type BusinessAppState, businessRootReducer } from "./business/reducer";
import { GigActions } from "./business/shifts/gigs";
import { normalize } from "./schemas/normalize";
import { Schemas } from "./schemas/worker";
import { OfferActions } from "./worker/gigs/offers";
import { type WorkerAppState, workerRootReducer } from "./worker/reducer";

/**
 * How long an answer may take on its way into the store, in times of reading it. `npm run bench`
 * holds it to the real limit. Here a busy machine must not fail the test.
 */
const LIMIT = 2;
/**
 * The ratio has to stay below 2 with `BENCH` set and below 4 without it.
 */
const MARGIN = process.env.BENCH ? 1 : 2;
const ROUNDS = 100;

/**
 * Half an hour lies between one id and the next, so no two shifts start at the same time.
 */
const at = (id: number) => new Date(1_700_000_000_000 + id * 30 * 60_000).toISOString();

/** What the servers tell of a shift in both apps. */
const shift = (id: number) => ({
  id,
  status: "OPEN",
  active: true,
  role: 110,
  roleName: "Line Cook",
  roleCode: "LINE_COOK",
  organizationId: 301,
  locationId: 400 + (id % 50),
  locationName: "Marisol Mission",
  locationTimezone: "America/Los_Angeles",
  startsAt: at(id),
  endsAt: at(id),
  clockedInAt: null,
  clockedOutAt: null,
  acceptedShiftOffer: null as object | null,
  acceptedShiftOfferId: null,
  acceptedShiftOfferUserId: null,
  acceptedShiftOfferRate: null,
  onsiteContactFirstName: "Dana",
  onsiteContactLastName: "Reyes",
  onsiteContactPhone: "+14155550201",
  employmentType: 20,
  rates: [{ name: "RATE", rate: 2000, hours: 8, appliedMultiplier: 1 }],
  breaks: [{ occurs: 2, paid: true, duration: 10, breakType: "rest" }],
  shiftRatings: [],
});

/**
 * Each offer brings a shift of its own, but the locations repeat: 1,000 offers share 50 of them,
 * 20 offers to each.
 */
const offer = (id: number) => ({
  id,
  shiftId: id,
  rate: 2000 + id,
  active: true,
  organization: { name: "Marisol Kitchen" },
  shift: {
    ...shift(id),
    location: {
      id: 400 + (id % 50),
      organizationId: 301,
      name: "Marisol Mission",
      active: true,
      addressLines: { line_1: "2400 Mission St" },
      city: "San Francisco",
      state: "CA",
      zipCode: "94110",
      timezone: "America/Los_Angeles",
      locationLatitude: 37.7582,
      locationLongitude: -122.4188,
    },
  },
});

/**
 * The spread comes first, so that the accepted offer replaces the null from `shift`.
 */
const filledShift = (id: number) => ({
  ...shift(id),
  acceptedShiftOffer: {
    id,
    shiftId: id,
    rate: 2000,
    user: { id: 101, firstName: "Ana", lastName: "Torres", worker: { approved: true } },
  },
  isProFavorited: true,
  isProReturning: false,
});

/**
 * An answer, as the server sends it. The ids count up from 1: node copies tables with high ids several
 * times more slowly, which phones don't.
 */
const page = (record: (id: number) => object, first: number, length = 1000) =>
  JSON.stringify({ count: 20_000, rows: Array.from({ length }, (_, i) => record(first + i)) });

/**
 * Normalizing and the started action are inside, so their time counts as well. Both actions carry
 * the same payload, as those of one request do.
 */
function putOffers(state: WorkerAppState | undefined, answer: unknown) {
  const payload = { offset: 0, limit: 1000, key: "poll" };
  const response = normalize(answer, Schemas.OFFER_ARRAY);
  const started = workerRootReducer(state, OfferActions.findOffers.started({ payload }) as Action);
  return workerRootReducer(
    started,
    OfferActions.findOffers.success({ response, payload }) as Action,
  );
}

const putShifts = (state: BusinessAppState | undefined, response: object) =>
  businessRootReducer(
    state,
    GigActions.findGigs.success({ response, payload: { offset: 0 } }) as Action,
  );

/**
 * Holds the ids 1 to 5000. A page from 5001 on is therefore all new, and one from 1 on is all
 * known.
 */
const heldOffers = putOffers(undefined, JSON.parse(page(offer, 1, 5000)));
const heldShifts = putShifts(undefined, JSON.parse(page(filledShift, 1, 5000)));

/**
 * Sorts the given list in place. Of 100 times it takes the one at index 50, and of none it gives
 * 0. Unlike a mean, it is hardly moved by a few slow rounds.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? 0;

function timed<Result>(times: number[], run: () => Result): Result {
  const start = performance.now();
  const result = run();
  times.push(performance.now() - start);
  return result;
}

test.each<[string, string, (answer: object) => unknown]>([
  ["1,000 new offers", page(offer, 5001), (answer) => putOffers(heldOffers, answer)],
  ["1,000 known offers", page(offer, 1), (answer) => putOffers(heldOffers, answer)],
  ["1,000 known shifts", page(filledShift, 1), (answer) => putShifts(heldShifts, answer)],
])("%s join the others in little more time than it takes to read them", (what, text, put) => {
  const reading: number[] = [];
  const putting: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Parsed anew in each round, so that the reducer gets fresh objects, as from a real answer,
    // and not those of the round before.
    const answer = timed(reading, () => JSON.parse(text));
    // The new state is dropped. If it were kept, the new offers would be known ones from the
    // second round on.
    timed(putting, () => put(answer));
  }
  const ratio = median(putting) / median(reading);
  if (process.env.BENCH) console.log(`${what}: ${ratio.toFixed(2)} times as long as reading them`);
  expect(ratio).toBeLessThan(LIMIT * MARGIN);
});
