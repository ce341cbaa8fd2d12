/*
 * Keeps who is connected with whom, who has asked whom, and whom to suggest to a user. A request
 * made by `requestConnection` waits in `network.requests` until `answerRequest` turns it into a
 * connection, marks it as ignored or removes it. Connections and requests count in both
 * directions, which `joins` takes care of, whereas contacts, referrers and unwanted people belong
 * to the first id of their pair.
 */
import type { ConnectionSuggestion } from "#/domain/records/network";
import { Refusal } from "../../Refusal";
import { nextId } from "../nextId";
import type { Asked, Pair } from "../records/network";
import type { World } from "../world";
import { everybody, referralCodeOf, workplaceOf } from "./people";

/**
 * Without the first check, a user would count as connected with themselves, since a pair [101,
 * 502] includes 101 whichever way it is asked.
 */
const joins = (one: number, other: number) => (pair: Pair) =>
  one !== other && pair.includes(one) && pair.includes(other);

export const isConnected = ({ network }: World, one: number, other: number) =>
  network.connections.some(joins(one, other));

export const connectionsOf = (world: World, userId: number) =>
  everybody(world).filter(({ id }) => isConnected(world, userId, id));

export const countShared = (world: World, one: number, other: number) =>
  connectionsOf(world, one).filter(({ id }) => isConnected(world, other, id)).length;

export function connect({ network }: World, userId: number, ...others: number[]) {
  network.connections.push(...others.map((other): Pair => [userId, other]));
}

/**
 * Puts a new array in place of the old one, so read `network.connections` afresh instead of
 * holding on to it.
 */
export function disconnect({ network }: World, one: number, other: number) {
  network.connections = network.connections.filter((pair) => !joins(one, other)(pair));
}

/**
 * Ignored requests are found too, so `suggestionsFor` leaves out both sides of one.
 */
const requestBetween = ({ network }: World, one: number, other: number) =>
  network.requests.find(({ fromUserId, toUserId }) => joins(one, other)([fromUserId, toUserId]));

export function requestConnection(world: World, fromUserId: number, toUserId: number): Asked {
  if (fromUserId === toUserId || !everybody(world).some(({ id }) => id === toUserId)) {
    throw new Refusal(404, "There is no such member.");
  }
  // An ignored request goes on blocking its sender only. If 101 asked 502 and was ignored, 502 may
  // still ask 101, but 101 gets the 409 on asking again.
  const isBetween = joins(fromUserId, toUserId);
  // Whoever ignored somebody may think better of it.
  const hasAsked = world.network.requests.some(
    (one) =>
      isBetween([one.fromUserId, one.toUserId]) && !(one.ignoredAt && one.toUserId === fromUserId),
  );
  if (isConnected(world, fromUserId, toUserId) || hasAsked) {
    throw new Refusal(409, "You are connected, or one of you has already asked.");
  }
  const request = { id: nextId(world, "invitation"), fromUserId, toUserId, ignoredAt: null };
  world.network.requests.push(request);
  return request;
}

/** The receiver accepts or ignores a request, and the sender withdraws it. */
export function answerRequest(
  world: World,
  id: number,
  userId: number,
  answer: "accept" | "ignore" | "withdraw",
) {
  const { network } = world;
  const request = network.requests.find((one) => one.id === id);
  // The wrong user gets the same 404 as an unknown id, so the answer doesn't tell whether the
  // request exists.
  const answerer = answer === "withdraw" ? request?.fromUserId : request?.toUserId;
  if (!request || answerer !== userId) throw new Refusal(404, "This request is gone.");
  // The request stays in the list, because `requestConnection` needs it to refuse the same sender
  // later.
  if (answer === "ignore") {
    request.ignoredAt = new Date().toISOString();
    return;
  }
  // Accepting clears the requests in both directions, otherwise one would outlive the connection.
  // Withdrawing removes just this one.
  const { fromUserId, toUserId } = request;
  // Both may have asked.
  network.requests = network.requests.filter((one) =>
    answer === "accept"
      ? !joins(fromUserId, toUserId)([one.fromUserId, one.toUserId])
      : one !== request,
  );
  if (answer === "accept") connect(world, fromUserId, toUserId);
}

/** Somebody new came with this code. */
export function rememberReferrer(world: World, userId: number, code: unknown) {
  // Case doesn't matter: "ana101" finds ANA101. An unknown code is passed over without an error,
  // and the newcomer goes first in the pair, as `isIn` below expects of an owner.
  const referrer = [...world.workers, ...world.orgUsers].find(
    (one) => referralCodeOf(one) === String(code).toUpperCase(),
  );
  if (referrer) world.network.referrers.push([userId, referrer.id]);
}

/**
 * Everybody whom the user neither knows nor has asked, the former colleagues first. Of whom nothing is
 * known, nobody can be suggested to.
 */
export function suggestionsFor(
  world: World,
  userId: number,
  includeReferrer = false,
): ConnectionSuggestion[] {
  const people = everybody(world);
  const me = people.find(({ id }) => id === userId);
  // The user's own workplace and those of their connections, so a friend's colleague also counts
  // as a common business. Headlines without a workplace leave undefined in this list, hence the
  // check of `workplace` before `includes` below.
  const workplaces = [me, ...connectionsOf(world, userId)].map((one) => one && workplaceOf(one));
  const { unwanted, contacts, referrers } = world.network;
  const worker = world.workers.find(({ id }) => id === userId);
  // Applies to workers only. One entry in the work history, or one pair that includes them on
  // either side, is enough to get suggestions.
  const isUnknown =
    worker &&
    !worker.workHistory?.length &&
    ![...contacts, ...referrers, ...world.network.connections].some((pair) =>
      pair.includes(userId),
    );
  if (isUnknown) return [];
  const isIn = (pairs: Pair[], id: number) =>
    pairs.some(([owner, other]) => owner === userId && other === id);
  return people
    .filter(
      ({ id }) =>
        id !== userId &&
        !isConnected(world, userId, id) &&
        !requestBetween(world, userId, id) &&
        !isIn(unwanted, id),
    )
    .map((user) => {
      const workplace = workplaceOf(user);
      const commonBusiness = workplace && workplaces.includes(workplace) ? workplace : null;
      return {
        userId: user.id,
        user,
        reason:
          includeReferrer && isIn(referrers, user.id)
            ? "REFERRING_USER"
            : isIn(contacts, user.id)
              ? "CONTACT"
              : commonBusiness && "SIMILAR_WORK_HISTORY",
        commonBusiness,
        overlappingYears: commonBusiness ? 1 : null,
        sharedConnectionCount: countShared(world, userId, user.id),
      };
    })
    .sort((one, other) => rank(one) - rank(other));
}

/**
 * A contact without a common business ranks last, with 2. The sort is stable, so equals keep the
 * order of `everybody`.
 */
const rank = ({ reason, commonBusiness }: ConnectionSuggestion) =>
  reason === "REFERRING_USER" ? 0 : commonBusiness ? 1 : 2;
