/*
 * Feeds hand-made API answers into one store and checks, as they come in, which offers
 * `openOffers` still shows at nine o'clock. The steps share that store, so each expectation rests
 * on the answers before it.
 */
import { answerByHand } from "../../answerByHand";
import { setAuthToken } from "../../session";
import { createAppStore } from "../../store";
import { WorkerActions } from "../actions";
import { openOffers } from "./openOffers";
import { findOwnGigs } from "./ownGigs";

/**
 * Hours past 23 roll over into the next day: 40 becomes 16:00 on 5 March.
 */
const hour = (hours: number) => new Date(Date.UTC(2024, 2, 4, hours)).toISOString();
const times = (from: number, to: number) => ({ startsAt: hour(from), endsAt: hour(to) });

const held = (id: number, userId: number, from: number, to: number, status = "FILLED") => ({
  id,
  status,
  ...times(from, to),
  acceptedShiftOfferId: id,
  acceptedShiftOfferUserId: userId,
});

/**
 * Offer and shift share one number, so an answer for gig 3 decides about offer 3.
 */
const offer = (id: number, from: number, to: number, more = {}) => ({
  id,
  shiftId: id,
  shift: { id, status: "OPEN", ...times(from, to), acceptedShiftOfferId: null, ...more },
});

/** Whoever takes one of these days takes both. */
const twoDays = (one: number, other: number) => ({
  inMultidaySet: true,
  shiftSet: [one, other].map((from) => ({
    ...times(from, from + 1),
    acceptedShiftOfferId: null,
  })),
});

test("only the worker's own gigs ahead stand in the way of an offer", async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  await setAuthToken("token");
  const { ask, sent, dispatch, getState } = answerByHand(createAppStore());
  const shown = () => openOffers(getState(), hour(9)).map((open) => open.offer.id);

  await ask(WorkerActions.getMe(), { id: 101, worker: {} });
  const rows = [
    offer(1, 9, 10),
    offer(2, 10, 12),
    offer(3, 14, 16),
    offer(4, 20, 22),
    offer(5, 40, 41, twoDays(12, 40)),
  ];
  await ask(WorkerActions.findOffers(), { count: 5, rows });
  // Offer 1 starts exactly at nine, and only a later start counts as open.
  expect(shown()).toEqual([2, 3, 4, 5]);
  // A list of a thousand is not drawn again each minute.
  expect(openOffers(getState(), "2024-03-04T09:01:00Z")).toBe(openOffers(getState(), hour(9)));

  await ask(WorkerActions.findAllGigs(), [
    held(11, 101, 12, 13),
    held(12, 101, 14, 16, "PROCESSED"),
    held(13, 101, 14, 16, "CANCELED"),
  ]);
  // Gig 11, from 12 to 13, rules out offer 2, which ends at 12, and offer 5, whose other day is 12
  // to 13. The processed and canceled gigs at 14 leave offer 3 alone.
  expect(shown()).toEqual([3, 4]);
  // Another Pro was faster with that one.
  await ask(WorkerActions.getGig(14), held(14, 103, 20, 22));
  expect(shown()).toEqual([3, 4]);
  await ask(WorkerActions.getGig(4), { statusCode: 404 }, 404);
  expect(shown()).toEqual([3]);
  await ask(WorkerActions.getGig(3), held(3, 103, 14, 16));
  expect(shown()).toEqual([]);
  // What the business has canceled is missing from the current ones, and clashes with nothing.
  const current = await sent(dispatch(findOwnGigs()));
  // The empty list lacks gig 11, so the thunk asks for it by itself, and that is the request
  // caught here.
  const missing = await sent(current([]));
  await missing(held(11, 101, 12, 13, "CANCELED"));
  expect(shown()).toEqual([2, 5]);
});
