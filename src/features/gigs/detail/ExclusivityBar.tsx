/*
 * Shows a status bar for a gig reserved for favorites or returning Pros, and a press on it opens
 * an explanation. Nothing is rendered while the experiment is off or when neither trait holds.
 */
import { useState } from "react";
import type { Shift } from "#/domain/records/shift";
import {
  isGigExclusiveForFavorites,
  isGigExclusiveForFavoritesAndPastPros,
} from "#/domain/shifts/traits";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { ExclusivityModal } from "../explainers/ExclusivityModal";
import { GigDetailsStatusBar } from "../explainers/GigDetailsStatusBar";

/** Says why not every Pro sees this gig. */
export function ExclusivityBar({ gig }: { gig: Shift }) {
  // A worker without this experiment gets undefined here, which counts as off.
  const isOn = useWorkerState(({ me }) => me.experiments.ProExclusivity?.proExclusivityEnabled);
  const [isExplaining, setIsExplaining] = useState(false);
  const isProFavorited = isGigExclusiveForFavorites(gig);
  const isProReturning = isGigExclusiveForFavoritesAndPastPros(gig);
  // This return must stay below the hooks, since React needs the same hooks on every render. If
  // both traits hold, the text for favorites wins.
  if (!isOn || !(isProFavorited || isProReturning)) return null;
  return (
    <>
      <GigDetailsStatusBar
        textString={
          isProFavorited ? strings.exclusive_for_favorites : strings.exclusive_for_returning_pros
        }
        isProFavorited={isProFavorited}
        isProReturning={isProReturning}
        onPressGigDetailsStatusBar={() => setIsExplaining(true)}
      />
      <ExclusivityModal
        visible={isExplaining}
        isProFavorited={isProFavorited}
        onRequestClose={() => setIsExplaining(false)}
      />
    </>
  );
}
