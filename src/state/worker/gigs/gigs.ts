/*
 * Defines the requests about the worker's gigs, and keeps the ids of those that the worker holds.
 * The records themselves go to the `entities` tables; the `gigs` reducer holds ids, fetching flags
 * and `userId`. A full list replaces the ids, accepting or giving back an offer changes one of
 * them, and an answer that brings gig records is checked against `userId`, which comes from the
 * sign-in or from a user record.
 */
import { createReducer } from "@reduxjs/toolkit";
import type { Shift } from "#/domain/records/shift";
import { isAccepted } from "#/domain/shifts/actions";
import type { WorkerCancellationCount } from "#/domain/shifts/cancellation";
import { type About, answersAbout } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { request } from "../../api/request";
import { endFetching, type Fetching, notFetching, startFetching } from "../../fetching";
import { replace } from "../../merge";
import { Schemas } from "../../schemas/worker";
import { SignInActions } from "../account/signIn";
import { bringsRecords } from "../bringsRecords";
import { OfferActions } from "./offers";

const expand = ["acceptedShiftOffer", "location", "shiftRatings"] as const;

/** Whom the worker can name at the end of a gig. */
type GigContact = { userId?: number | null; firstName: string; lastName: string };

/** The gigs of the worker. */
export const GigActions = {
  findAllGigs: request("FIND_GIGS", () => ({
    endpoint: "me/shifts",
    query: { expand },
    schema: Schemas.GIG_ARRAY,
  })),

  /** Those that lie ahead or go on now. */
  findGigs: request("FIND_GIGS_CURRENT", () => ({
    endpoint: "me/shifts",
    query: { state: "current", expand },
    schema: Schemas.GIG_ARRAY,
  })),

  getGig: request("GET_GIG", (shiftId: number | string) => ({
    endpoint: path`me/shifts/${shiftId}`,
    query: { expand },
    schema: Schemas.GIG,
    payload: { shiftId },
  })),

  /** For a push: who holds the gig by now. The store doesn't learn it. */
  getShiftDetail: request(
    "GET_SHIFT_DETAIL",
    (shiftId: number | string): Call<Shift> => ({
      endpoint: path`me/shifts/${shiftId}`,
      query: { expand: "location" },
    }),
  ),

  getShiftMemo: request(
    "GET_SHIFT_MEMO",
    (shiftId: number): Call<{ memo?: string | null }> => ({
      endpoint: path`me/shifts/${shiftId}/memo`,
    }),
  ),

  getMeGigContacts: request(
    "GET_ME_GIG_CONTACTS",
    (shiftId: number): Call<GigContact[], About> => ({
      endpoint: path`me/shifts/${shiftId}/contacts`,
      payload: { about: shiftId },
    }),
  ),

  getWorkerCancellationCount: request(
    "GET_WORKER_CANCELLATION_COUNT",
    (): Call<WorkerCancellationCount> => ({ endpoint: "me/cancellation_count" }),
  ),

  addToWaitlist: request("ADD_TO_WAITLIST", (shiftId: number) => ({
    endpoint: path`me/shifts/${shiftId}/waitlist/add`,
    method: "PUT",
    payload: { shiftId },
  })),

  removeFromWaitlist: request("REMOVE_FROM_WAITLIST", (shiftId: number) => ({
    endpoint: path`me/shifts/${shiftId}/waitlist/remove`,
    method: "PUT",
  })),
};

/** By gig, so that no clock-out lists the contacts of another one. */
export const activeGigLocationContacts = answersAbout(GigActions.getMeGigContacts);

export type WorkerGigsState = Fetching & {
  /** The gigs that the worker holds. */
  ids: number[];
  /** Whether the whole list has arrived. Until then, an empty one says nothing. */
  isComplete: boolean;
  /** The signed-in worker. */
  userId: number | null;
};

const initial: WorkerGigsState = { ...notFetching, ids: [], isComplete: false, userId: null };

/**
 * Cases run before matchers, so one answer can pass through both: a full list first replaces the
 * ids, and then the matcher for gigs checks the records that came with it.
 */
export const gigs = createReducer(initial, (on) =>
  on
    .addCase(GigActions.findAllGigs.started, startFetching)
    .addCase(GigActions.findAllGigs.failure, endFetching)
    .addCase(GigActions.findGigs.started, startFetching)
    .addCase(GigActions.findGigs.failure, endFetching)
    .addCase(GigActions.findAllGigs.success, (gigs, { response }) => {
      endFetching(gigs);
      // `findGigs` doesn't set this, because it asks for the current gigs only and can't tell
      // whether others exist.
      gigs.isComplete = true;
      gigs.ids = replace(gigs.ids, response.result as number[]);
    })
    .addCase(GigActions.findGigs.success, endFetching)
    .addCase(OfferActions.acceptOffer.success, (gigs, { response }) => {
      // `result` is the id of the offer, not of the gig; the gig's id has to be read from the
      // offer's record.
      const shiftId = response.entities.offers?.[response.result]?.shiftId;
      // Without a gig id nothing is added, and the check keeps a repeated answer from listing the
      // gig twice.
      if (shiftId && !gigs.ids.includes(shiftId)) gigs.ids.push(shiftId);
      gigs.needsFetching = true;
    })
    .addCase(OfferActions.unacceptOffer.success, (gigs, { response }) => {
      const shiftId = response.entities.offers?.[response.result]?.shiftId;
      // If the offer's record is absent, `shiftId` is undefined, which equals no id, so the list
      // keeps all its gigs.
      gigs.ids = gigs.ids.filter((id) => id !== shiftId);
      gigs.needsFetching = true;
    })
    .addCase(SignInActions.setUserData, (gigs, { payload }) => {
      gigs.userId = payload.loginObject.id;
    })
    .addMatcher(bringsRecords("user"), (gigs, { response }) => {
      // This matcher stands before the one for gigs, so an answer with both kinds of records is
      // checked against the new `userId`.
      gigs.userId = response.result as number;
    })
    // A gig can be accepted on another phone, and pass to another Pro.
    .addMatcher(bringsRecords("gigs"), (gigs, { response }) => {
      // Starts from the known ids, since an answer may bring just one gig and says nothing about
      // the rest.
      const ids = new Set(gigs.ids);
      for (const gig of Object.values(response.entities.gigs)) {
        if (isAccepted(gig, gigs.userId)) ids.add(gig.id);
        else ids.delete(gig.id);
      }
      // A set keeps the order of insertion: with [4, 7] known, an answer in which 7 is lost and 9
      // is accepted gives [4, 9].
      gigs.ids = replace(gigs.ids, [...ids]);
    }),
);
