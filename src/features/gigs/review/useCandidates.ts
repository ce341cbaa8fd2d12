/*
 * Works out whom to offer as a connection after a gig. It asks for the people of the shift, puts
 * the onsite contact in front of them, checks them all in parallel and publishes the result in one
 * go. Until then the hook returns undefined, which differs from an answer with nobody in it.
 */
import { useEffect, useState } from "react";
import type { Member } from "#/domain/records/network";
import type { Shift } from "#/domain/records/shift";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { usersOf } from "#/state/social/connections/people";
import { useIsOpen } from "#/ui/hooks/useIsOpen";

/** Whom the worker met at a gig and isn't connected with yet. Undefined until it is known. */
export type Candidates = { contact: Member | null; pros: Member[] };

export function useCandidates(gig: Shift): Candidates | undefined {
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();
  const [candidates, setCandidates] = useState<Candidates>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each review.
  useEffect(() => {
    // A failed status call counts as new, so a person is offered rather than left out. Otherwise a
    // connection, or an invitation in either direction, rules them out.
    async function isNew({ id }: Member) {
      const status = await dispatch(ConnectionsActions.getConnectionStatus(id));
      if (!isSuccess(status)) return true;
      const { isConnected, hasInvitationSent, hasInvitationReceived } = status.response;
      return !isConnected && !hasInvitationSent && !hasInvitationReceived;
    }
    async function find() {
      const found = await dispatch(ConnectionsActions.getShiftPotentialConnections(gig.id));
      const contact = contactOf(gig);
      // Comes from the gig itself, so it is still checked when the list of people can't be had.
      const pros = isSuccess(found) ? usersOf(found.response) : [];
      // The contact may be among the pros too and must not show twice.
      const others = pros.filter(({ id }) => id !== contact?.id);
      // `Promise.all` keeps the order, so the first result is the contact's and `areNew[i]`
      // belongs to `others[i]`. A missing contact still takes its place: null with others A and B
      // gives false, then A's result, then B's.
      const [isContactNew, ...areNew] = await Promise.all(
        [contact, ...others].map((person) => person !== null && isNew(person)),
      );
      if (!isOpen.current) return;
      setCandidates({
        contact: isContactNew ? contact : null,
        pros: others.filter((_, index) => areNew[index]),
      });
    }
    find();
  }, []);

  return candidates;
}

const contactOf = (gig: Shift): Member | null =>
  gig.onsiteContactUserId
    ? {
        id: gig.onsiteContactUserId,
        firstName: gig.onsiteContactFirstName ?? "",
        lastName: gig.onsiteContactLastName ?? "",
        photoUrl: gig.onsiteContactPhotoUrl,
        title: gig.onsiteContactTitle ?? undefined,
      }
    : null;
