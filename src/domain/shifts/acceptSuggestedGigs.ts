/**
 * Accepts all chosen offers at once and tells which of them the Pro got. Another Pro may have been
 * faster with some.
 */
export async function acceptSuggestedGigs<Offer extends { id?: number }>(
  offers: readonly (Offer | null | undefined)[],
  acceptOffer: (id: number) => Promise<{ type: string }>,
) {
  const answers = await Promise.all(
    offers.map(async (offer) => {
      if (!offer?.id) return [];
      const result = await acceptOffer(offer.id).catch(() => null);
      return [{ offer, isConfirmed: result?.type === "ACCEPT_OFFER_SUCCESS" }];
    }),
  );
  const sent = answers.flat();
  return {
    confirmedSuggestedGigs: sent.filter((it) => it.isConfirmed).map((it) => it.offer),
    nonConfirmedSuggestedGigs: sent.filter((it) => !it.isConfirmed).map((it) => it.offer),
  };
}
