import { isHeldBy } from "#/domain/shifts/actions";
import { isSuccess } from "../../api/call";
import type { Thunk } from "../../dispatch";
import { carryOutFor } from "./doubts";
import { gigIs } from "./gigIs";
import { GigActions } from "./gigs";
import { OfferActions } from "./offers";

type Offer = { id: number; shiftId: number };

type Outcome<Chosen> = {
  confirmed: Chosen[];
  /** Another Pro was faster. */
  taken: Chosen[];
  /** Neither: these can be tried again. */
  failed: Chosen[];
  error?: string;
};

/** Accepts all chosen offers at once, and tells what came of each. */
export const acceptSuggestedGigs =
  <Chosen extends Offer>(
    chosen: readonly Chosen[],
    userId: number | null,
  ): Thunk<Promise<Outcome<Chosen>>> =>
  async (dispatch) => {
    const answers = await Promise.all(
      chosen.map(async (offer) => {
        const request = OfferActions.acceptOffer(offer.id);
        const isOurs = gigIs(offer.shiftId, (gig) => isHeldBy(gig, userId));
        const answer = await dispatch(carryOutFor(offer.shiftId, "accept", request, isOurs));
        return { offer, answer };
      }),
    );
    // The answers don't bring the gigs, and they belong to the upcoming ones from now on.
    await dispatch(GigActions.findGigs());
    const outcome: Outcome<Chosen> = { confirmed: [], taken: [], failed: [] };
    for (const { offer, answer } of answers) {
      if (isSuccess(answer)) outcome.confirmed.push(offer);
      else if (answer.errorCode === 403) outcome.taken.push(offer);
      else {
        outcome.failed.push(offer);
        outcome.error = answer.error;
      }
    }
    return outcome;
  };
