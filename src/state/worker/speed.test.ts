/*
 * Compares the time a page of 1,000 offers needs on its way into the worker's state with the time
 * `JSON.parse` needs for the same text. Each round parses the text anew, then normalizes the
 * answer and reduces it into `held`, a state built once and never replaced, so that the rounds all
 * start from the same records. The medians of both series give a ratio, which depends less on the
 * speed of the machine than a limit in milliseconds would.
 */
import { performance } from "node:perf_hooks";
import type { Action } from "@reduxjs/toolkit";
import { normalize } from "../schemas/normalize";
import { Schemas } from "../schemas/worker";
import { OfferActions } from "./gigs/offers";
import { type WorkerAppState, workerRootReducer } from "./reducer";

/**
 * How long an answer may take on its way into the store, in times of reading it. `npm run bench`
 * holds it to the real limit. Here a busy machine must not fail the test.
 */
const LIMIT = 2;
/**
 * Any non-empty BENCH counts, even "0". With it the ratio must stay below 2 * 1 = 2, without it
 * below 2 * 2 = 4.
 */
const MARGIN = process.env.BENCH ? 1 : 2;
const ROUNDS = 100;

/**
 * A page of offers, as the server sends it. The first one has this id. The ids count up from 1:
 * node copies tables with high ids several times more slowly, which phones don't.
 */
function page(first: number, length = 1000) {
  const rows = Array.from({ length }, (_, i) => {
    const id = first + i;
    const startsAt = new Date(1_700_000_000_000 + id * 60_000).toISOString();
    return {
      id,
      shiftId: id,
      rate: 2000 + i,
      active: true,
      organization: { name: "Marisol Kitchen" },
      shift: {
        id,
        status: "OPEN",
        active: true,
        role: 110,
        roleName: "Line Cook",
        roleCode: "LINE_COOK",
        organizationId: 301,
        locationId: 400 + (i % 50),
        locationName: "Marisol Mission",
        locationTimezone: "America/Los_Angeles",
        startsAt,
        endsAt: startsAt,
        clockedInAt: null,
        clockedOutAt: null,
        acceptedShiftOffer: null,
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
        location: {
          id: 400 + (i % 50),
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
    };
  });
  return JSON.stringify({ count: 20_000, rows });
}

/**
 * Dispatches started before success, with the same payload, as a request does. Normalizing happens
 * in here, so it counts into the measured time.
 */
function put(state: WorkerAppState | undefined, answer: unknown) {
  const payload = { offset: 0, limit: 1000, key: "poll" };
  const response = normalize(answer, Schemas.OFFER_ARRAY);
  const started = workerRootReducer(state, OfferActions.findOffers.started({ payload }) as Action);
  return workerRootReducer(
    started,
    OfferActions.findOffers.success({ response, payload }) as Action,
  );
}

/**
 * The ids 1 to 5000, each offer with a shift of its own, which makes the 10,000 records. The page
 * from 5001 is therefore new to it and the page from 1 is known.
 */
const held = put(undefined, JSON.parse(page(1, 5000)));

/**
 * Sorts the given array in place. Of 100 times it takes index 50, the upper one of the two in the
 * middle.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? 0;

function timed<Result>(times: number[], run: () => Result): Result {
  const start = performance.now();
  const result = run();
  times.push(performance.now() - start);
  return result;
}

test.each([
  ["1,000 new offers", page(5001)],
  ["1,000 known offers", page(1)],
])("%s join 10,000 records in little more time than it takes to read them", (what, text) => {
  const reading: number[] = [];
  const putting: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const answer = timed(reading, () => JSON.parse(text));
    // The new state is dropped, or the "new" offers would be known from the second round on.
    timed(putting, () => put(held, answer));
  }
  const ratio = median(putting) / median(reading);
  if (process.env.BENCH) console.log(`${what}: ${ratio.toFixed(2)} times as long as reading them`);
  expect(ratio).toBeLessThan(LIMIT * MARGIN);
});
