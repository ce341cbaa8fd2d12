/*
 * Holds the gig whose exclusivity is being explained: setting it makes the modal visible, clearing
 * it closes the modal. A flag in storage keeps later gigs from opening it again.
 */
import { useCallback, useState } from "react";
import type { Shift } from "#/domain/records/shift";
import {
  isGigExclusiveForFavorites,
  isGigExclusiveForFavoritesAndPastPros,
} from "#/domain/shifts/traits";
import { storage } from "#/platform/storage/storage";
import { useWorkerState } from "#/state/hooks";

/** The first exclusive offer that the worker opens is explained. */
export function useExclusivityExplainer() {
  const isOn = useWorkerState(({ me }) => me.experiments.ProExclusivity?.proExclusivityEnabled);
  const [gig, setGig] = useState<Shift | null>(null);

  const explainOnce = useCallback(
    async (opened: Shift) => {
      const isExclusive =
        isGigExclusiveForFavorites(opened) || isGigExclusiveForFavoritesAndPastPros(opened);
      // Storage is read last, only for an exclusive gig with the experiment on. Other gigs don't
      // use up the explanation, since the flag is set after this line.
      if (!isOn || !isExclusive || (await storage.get("is_exlusivity_modal_seen"))) return;
      storage.set("is_exlusivity_modal_seen", "true");
      setGig(opened);
    },
    [isOn],
  );

  return {
    explainOnce,
    visible: gig !== null,
    isProFavorited: gig !== null && isGigExclusiveForFavorites(gig),
    onRequestClose: () => setGig(null),
  };
}
