import { keepsOtherDays } from "#/domain/shifts/actions";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";

/** Whoever has accepted several days at once could believe that they give all of them back. */
export function OnlyThisDay({ gigId }: { gigId: number }) {
  const isOneOfSeveral = useWorkerState(({ entities, me }) => {
    const gig = entities.gigs[gigId];
    return gig !== undefined && keepsOtherDays(gig, me.id);
  });
  return isOneOfSeveral ? `${strings.cancels_only_this_day} ` : null;
}
