import type { Shift } from "#/domain/records/shift";
import { whether } from "../../carryOut";
import { GigActions } from "./gigs";

/** Reads the gig again, and looks whether this is so. The store learns it too. */
export const gigIs = (gigId: number, isSo: (gig: Shift) => boolean) =>
  whether(GigActions.getGig(gigId), ({ entities }) => {
    const gig = entities.gigs?.[gigId];
    return gig !== undefined && isSo(gig as Shift);
  });
