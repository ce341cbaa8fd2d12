import { useStore } from "react-redux";
import { workAnalytics } from "#/analytics/workAnalytics";
import { milesTo } from "#/domain/places/milesTo";
import type { Shift } from "#/domain/records/shift";
import { isAccepted, isHeldBy } from "#/domain/shifts/actions";
import { getShiftsInMultiDaySet, isCanceled } from "#/domain/shifts/traits";
import { formatTime } from "#/domain/time/format";
import { at, MINUTE } from "#/domain/time/instant";
import { isInFront } from "#/navigation/navigation";
import { getPosition } from "#/platform/location/getPosition";
import type { Point } from "#/platform/location/point";
import { type ApiAction, isSuccess } from "#/state/api/call";
import { atMost } from "#/state/atMost";
import { carryOut } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { carryOutFor } from "#/state/worker/gigs/doubts";
import { gigIs } from "#/state/worker/gigs/gigIs";
import { uploadLocation } from "#/state/worker/locationService";
import type { Coordinate } from "#/state/worker/places";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
import { type Deed, useUnderWay } from "./useUnderWay";

/** Who on site confirms the end of a gig. `userId` is null for a typed name. */
export type Contact = { userId: number | null; name: string };

/** How long a phone may search for itself. Where the last known position doesn't help, it takes longer. */
const SEARCH_MS = { again: 3000, first: 10_000 };

/** How far from its address people still work at a place. */
const AT_WORK_MILES = 0.5;

/** How near and how exact a recent position must be to be sent without a search. */
const AT_THE_DOOR = { miles: 0.1, accuracyInMeters: 160 };

const clockings = {
  clockIn: {
    send: WorkerActions.clockIn,
    mark: "clockedInAt",
    wasDone: strings.gig_was_started_at,
  },
  clockOut: {
    send: WorkerActions.clockOut,
    mark: "clockedOutAt",
    wasDone: strings.gig_was_finished_at,
  },
} as const;

/**
 * What the worker does with this gig. While something is under way, another press gets null. The caller
 * tells the outcome, since each place words it in its own way.
 */
export function useGigDeeds(gig: Shift) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const userId = useWorkerState(({ me }) => me.id);
  const place = useWorkerState(({ entities }) => entities.locations[gig.locationId]);
  const { busy, run: once } = useUnderWay(gig.id);

  const run = (
    deed: Deed,
    prepare: () => ApiAction | Promise<ApiAction>,
    hasHappened: (gig: Shift) => boolean,
    /** Brings what the answer lacks. */
    refresh?: () => ApiAction,
  ) =>
    once(deed, async () => {
      const request = await prepare();
      const isDone = gigIs(gig.id, hasHappened);
      const outcome = await dispatch(
        deed === "accept" || deed === "unaccept"
          ? carryOutFor(gig.id, deed, request, isDone)
          : carryOut(request, isDone),
      );
      if (isSuccess(outcome) && refresh) await dispatch(refresh());
      return outcome;
    });

  const lastPosition = () => getState().places.coordinates.current;

  const isElsewhere = (from: Point | null) => Number(milesTo(place, from)) > AT_WORK_MILES;

  /** The last position, unless it is old and lies elsewhere: the worker may have arrived since. */
  function usablePosition() {
    const last = lastPosition();
    return last && (isRecent(last) || !isElsewhere(last)) ? last : null;
  }

  async function findPosition(deed: keyof typeof clockings, wasRefused: boolean) {
    const search = getPosition();
    const isKnown = lastPosition() && !wasRefused;
    const found = await atMost(isKnown ? SEARCH_MS.again : SEARCH_MS.first, search);
    if (found) return found;
    // A recent position elsewhere would keep out who has just arrived. Nobody is too far away to finish.
    const isKeptOut = isKnown && deed === "clockIn" && isElsewhere(usablePosition());
    const late = isKeptOut && (await atMost(SEARCH_MS.first - SEARCH_MS.again, search));
    return late || usablePosition();
  }

  /** Whoever puts the phone away right after the press has sent this one by then. */
  function positionAtTheDoor() {
    const known = lastPosition();
    const miles = milesTo(place, known);
    const isExact = (known?.accuracy ?? 0) <= AT_THE_DOOR.accuracyInMeters;
    const isThere = isExact && miles !== null && Number(miles) <= AT_THE_DOOR.miles;
    return known && isRecent(known) && isThere ? known : null;
  }

  /** The business sees a worker who has just confirmed or clocked in or out on its map. */
  function showPosition(position: Point | null | undefined = lastPosition()) {
    if (userId && position) {
      dispatch(uploadLocation(userId, { ...position, timestamp: Date.now() }));
    }
  }

  async function clock(
    deed: keyof typeof clockings,
    occurredAt: string,
    timeDidChange: boolean,
    contact?: Contact | null,
  ) {
    const { send, mark, wasDone } = clockings[deed];
    const notes = contact && { notes: `checkedOutBy:${contact.userId}:${contact.name}` };
    // Whoever goes on before the answer comes has still pressed it here.
    const report =
      isInFront("GigDetail") || isInFront("GigDetailFromChat")
        ? workAnalytics.onClockOutOrClockInGigDetailsScene
        : workAnalytics.onClockOutOrClockInMyGigCell;
    const known = positionAtTheDoor();
    let position: Point | null = null;
    const sendFrom = (here: Point | null) =>
      run(
        deed,
        async () => {
          position = here ?? (await findPosition(deed, known !== null));
          const latlong = position ? `${position.lat},${position.lng}` : null;
          return send(gig.id, { occurredAt, latlong, ...notes });
        },
        (fresh) => Boolean(fresh[mark]),
      );
    let outcome = await sendFrom(known);
    // The servers may draw the line closer. Nobody is too far away before the phone has searched.
    if (known && outcome && !isSuccess(outcome) && outcome.errorCode === 403) {
      outcome = await sendFrom(null);
    }
    if (!outcome || !isSuccess(outcome)) return outcome;
    showPosition(position);
    report({
      event: deed,
      gigId: gig.id,
      role: gig.role,
      time: occurredAt,
      timeDidChange,
      clockOutContact: contact,
    });
    const stored = getState().entities.gigs[gig.id]?.[mark];
    const isOther = stored && Math.abs(at(stored) - at(occurredAt)) >= MINUTE;
    // An earlier try may have gone through, with the time that was chosen then.
    if (timeDidChange && !outcome.response && isOther) {
      const time = formatTime(stored, gig.locationTimezone, { format: "h:mma" });
      const news = { title: strings.whoops, subTitle: wasDone(time), negativeText: strings.ok };
      await new Promise<void>((onClosed) => openNext(news, { onClosed }));
      // A sign-out closes it too.
      if (getState().me.id !== userId) return null;
    }
    return outcome;
  }

  return {
    /** The deed that is under way, here or elsewhere. */
    busy,

    /** `wholeSet` takes every day of a gig of several days. */
    accept: (offerId: number, wholeSet = false) =>
      run(
        "accept",
        () =>
          wholeSet
            ? WorkerActions.acceptMultidayOffer(offerId)
            : WorkerActions.acceptOffer(offerId),
        (fresh) =>
          isHeldBy(fresh, userId) &&
          // A day can be canceled right after it was accepted.
          (!wholeSet ||
            getShiftsInMultiDaySet(fresh).every((day) => isCanceled(day) || isHeldBy(day, userId))),
        () => (wholeSet ? WorkerActions.findGigs() : WorkerActions.getGig(gig.id)),
      ),

    unaccept: async (reason?: number, notes?: string) => {
      const { acceptedShiftOfferId: offerId } = gig;
      if (!offerId) return null;
      const outcome = await run(
        "unaccept",
        () => WorkerActions.unacceptOffer(offerId, reason, notes),
        // What the business has canceled wasn't given back.
        (fresh) => !isAccepted(fresh, userId),
        () => WorkerActions.getGig(gig.id),
      );
      // The refusal alone would sound as if the worker had to come.
      const isGone = isCanceled(getState().entities.gigs[gig.id] ?? gig);
      return outcome && !isSuccess(outcome) && isGone
        ? { ...outcome, error: strings.gig_was_canceled }
        : outcome;
    },

    confirm: async () => {
      const outcome = await run(
        "confirm",
        () => WorkerActions.confirm(gig.id),
        (fresh) => Boolean(fresh.reminderConfirmedAt),
      );
      if (outcome && isSuccess(outcome)) showPosition();
      return outcome;
    },

    /** A 403 says that the worker is too far away. */
    clockIn: (picked?: string) => clock("clockIn", picked ?? thisMinute(), picked !== undefined),

    clockOut: (occurredAt: string, timeDidChange: boolean, contact?: Contact | null) =>
      clock("clockOut", occurredAt, timeDidChange, contact),
  };
}

const isRecent = ({ timestamp = 0 }: Coordinate) => Date.now() - timestamp <= 10 * MINUTE;

/** Gigs are paid by the minute. */
export const thisMinute = () => new Date(Math.floor(Date.now() / MINUTE) * MINUTE).toISOString();
