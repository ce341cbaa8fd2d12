import { memo } from "react";
import type { Shift } from "#/domain/records/shift";
import { canClockIn, canClockOut, isAccepted, isDelay } from "#/domain/shifts/actions";
import { useWorkerState } from "#/state/hooks";
import { useNow } from "#/ui/hooks/useNow";
import { GigProgressWidget } from "./finish/GigProgressWidget";
import { NextGigWidget } from "./start/NextGigWidget";

/**
 * The bars at the foot of a screen with gigs: for the first one that can be started, and for the one
 * that is under way. They come and go with the clock.
 */
export function ClockBars({ gigs }: { gigs: readonly Shift[] }) {
  const userId = useWorkerState(({ me }) => me.id);
  const now = useNow("second");
  const own = gigs.filter((gig) => isAccepted(gig, userId));
  const next = own.find((gig) => canClockIn(gig, now));
  const current = own.find(canClockOut);
  return (
    <>
      {next ? <Next key={next.id} gig={next} isLate={isDelay(next, now)} /> : null}
      {current ? <Current key={current.id} gig={current} /> : null}
    </>
  );
}

// The clock draws only the texts in them anew.
const Next = memo(NextGigWidget);
const Current = memo(GigProgressWidget);
