/*
 * Routes for connections between members: lists, requests, suggestions, uploaded contacts and whom
 * one knows at a shift. Handlers take the reader from the session and leave most of the rules to
 * the network helpers, while filtering and shaping the rows here. Lists that go through
 * countedPageOf are filtered first, so their count covers all fitting rows and not just the page.
 */
import { Router } from "express";
import type { ContactUploadRecord, Member } from "#/domain/records/network";
import { pageOf } from "../../query";
import { findShift } from "../../world/shifts";
import {
  answerRequest,
  connectionsOf,
  countShared,
  disconnect,
  isConnected,
  requestConnection,
  suggestionsFor,
} from "../../world/social/network";
import { everybody, isCalled } from "../../world/social/people";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** A page of a list, with the number of all. */
export const countedPageOf = <Item>(all: Item[], query: Record<string, unknown>) => ({
  count: all.length,
  data: pageOf(all, query, 10),
});

const asRows = (people: Member[]) => people.map((user) => ({ user }));

/** Who knows whom, and who would like to. */
export function connections(world: World) {
  const router = Router();

  router.get("/me/connections", (request, response) => {
    const { businessId } = request.query;
    const mine = connectionsOf(world, sessionOf(response).userId).filter(
      (one) => !businessId || worksFor(one, Number(businessId)),
    );
    response.json(countedPageOf(asRows(mine), request.query));
  });

  // Users of a business match by their organization, Pros by a shift they accepted there. It may
  // stand below the route that uses it, because handlers run only after the whole router is set
  // up.
  const worksFor = ({ id, organization }: Member, organizationId: number) =>
    organization?.id === organizationId ||
    world.shifts.some(
      (shift) => shift.acceptedShiftOfferUserId === id && shift.organizationId === organizationId,
    );

  router.delete("/me/connections/users/:id", (request, response) => {
    disconnect(world, sessionOf(response).userId, Number(request.params.id));
    response.json({});
  });

  router.get("/users/:id/connections", (request, response) => {
    const { userId } = sessionOf(response);
    const { isMutual, q = "" } = request.query;
    const ownerId = Number(request.params.id);
    // Nobody shares their connections with themselves.
    const isShared = ({ id }: Member) => ownerId !== userId && isConnected(world, userId, id);
    // The query brings isMutual as text, so the boolean is turned into text to compare. "true"
    // keeps those whom the reader knows too, "false" the others, and without it both stay. For the
    // reader's own list nobody counts as shared, so "true" gives an empty list.
    const wanted = connectionsOf(world, ownerId).filter(
      (one) =>
        one.id !== userId &&
        isCalled(one, q) &&
        (isMutual === undefined || String(isShared(one)) === isMutual),
    );
    response.json(countedPageOf(asRows(wanted), request.query));
  });

  router.get("/me/connection_status/users/:id", (request, response) => {
    const { userId } = sessionOf(response);
    const id = Number(request.params.id);
    const { requests } = world.network;
    // An ignored request still shows as sent to the one who asked, but no longer as received to
    // the one who ignored it.
    response.json({
      isConnected: isConnected(world, userId, id),
      hasInvitationSent: requests.some((one) => one.fromUserId === userId && one.toUserId === id),
      hasInvitationReceived: requests.some(
        (one) => one.fromUserId === id && one.toUserId === userId && !one.ignoredAt,
      ),
    });
  });

  router.get("/me/connection_requests", (request, response) => {
    const { userId } = sessionOf(response);
    const people = everybody(world);
    // Any type other than "sent", or none, means the received requests.
    const side = request.query.type === "sent" ? "fromUserId" : "toUserId";
    // Reversing is done on the new array that map returns, so the order in the world stays as it
    // is.
    const asked = world.network.requests
      .filter((one) => one[side] === userId)
      .map((one) => ({
        ...one,
        fromUser: people.find(({ id }) => id === one.fromUserId),
        sharedConnectionCount: countShared(world, one.fromUserId, one.toUserId),
      }))
      .reverse();
    // This count must follow the spread to replace the one in it. With 12 requests of which 3 are
    // ignored, the pages run through all 12 but the count says 9.
    response.json({
      ...countedPageOf(asked, request.query),
      count: asked.filter(({ ignoredAt }) => !ignoredAt).length,
    });
  });

  router.post("/me/connection_requests", (request, response) => {
    const toUserId = Number(request.body.userId);
    response.json(requestConnection(world, sessionOf(response).userId, toUserId));
  });

  // The loop makes one route per answer, so another word in the path matches none of them and
  // answerRequest gets one of these three.
  for (const answer of ["accept", "ignore", "withdraw"] as const) {
    router.post(`/me/connection_requests/:id/${answer}`, (request, response) => {
      answerRequest(world, Number(request.params.id), sessionOf(response).userId, answer);
      response.json({});
    });
  }

  router.get("/me/suggested_connections", (request, response) => {
    const { userId } = sessionOf(response);
    const suggested = suggestionsFor(world, userId, request.query.includeReferrer === "true");
    response.json(countedPageOf(suggested, request.query));
  });

  router.post("/me/suggested_connections/users/:id/ignore", (request, response) => {
    // The order in the pair matters: first who ignores, then who is ignored.
    world.network.unwanted.push([sessionOf(response).userId, Number(request.params.id)]);
    response.json({});
  });

  router.post("/me/contacts", (request, response) => {
    const { userId } = sessionOf(response);
    const records: ContactUploadRecord[] = request.body;
    // Comparing the last ten digits makes spelling and country code irrelevant: "+1 (212)
    // 555-0143" and "212.555.0143" both become "2125550143".
    const digits = (phone = "") => phone.replace(/\D/g, "").slice(-10);
    const phones = records.flatMap(({ data }) => data.map(({ value }) => digits(value)));
    for (const { id, phone } of [...world.workers, ...world.orgUsers, ...world.members]) {
      // Accounts without a phone must be skipped, or they would match an uploaded contact that has
      // no digits either.
      if (phone && phones.includes(digits(phone))) world.network.contacts.push([userId, id]);
    }
    response.json({});
  });

  /** Connections who work at the same time, or have worked there before. */
  router.get("/me/shifts/:id/connections", (request, response) => {
    const { userId } = sessionOf(response);
    const shift = findShift(world, request.params.id);
    const isOverlapping = request.query.type === "overlapping";
    // Other shifts at the same place count. For a shift from 9 to 17, one from 16 to 22 overlaps,
    // but one from 17 to 22 doesn't, as both comparisons are strict. For the other type it is
    // enough that somebody has clocked out.
    const pros = world.shifts
      .filter((one) => one.id !== shift.id && one.locationId === shift.locationId)
      .filter((one) =>
        isOverlapping
          ? one.startsAt < shift.endsAt && one.endsAt > shift.startsAt
          : one.clockedOutAt,
      )
      .map((one) => one.acceptedShiftOfferUserId);
    // Filtering the connections, rather than mapping the shifts, lists a Pro once even if several
    // shifts fit.
    const known = connectionsOf(world, userId).filter(({ id }) => pros.includes(id));
    response.json({ data: asRows(known) });
  });

  /** Whom the worker met at this shift. */
  router.get("/me/shifts/:id/potential_connections", (request, response) => {
    const { userId } = sessionOf(response);
    const { onsiteContactUserId } = findShift(world, request.params.id);
    const isPro = (id: number) => id !== userId && world.workers.some((one) => one.id === id);
    // Besides the onsite contact, every other worker counts as met, whichever shifts they have.
    // Those already connected to the reader are left out.
    const met = everybody(world).filter(
      ({ id }) => (id === onsiteContactUserId || isPro(id)) && !isConnected(world, userId, id),
    );
    response.json({ data: asRows(met) });
  });

  return router;
}
