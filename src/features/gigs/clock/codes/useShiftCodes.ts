import type { Shift } from "#/domain/records/shift";
import { useWorkerState } from "#/state/hooks";

/** The codes with which a worker proves that they met somebody of the business. */
export function useShiftCodes(gig: Shift | undefined) {
  // Until that is known, the gig decides: without its code no one can tell that the worker was there.
  const isOn = useWorkerState(({ me }) => {
    const answer = me.experiments.ProShiftCode;
    return !answer || answer.proShiftCodeEnabled === true;
  });
  const areRequired = isOn && gig?.startEndCodeRequired === true;
  return { areRequired, isStartCodeMissing: areRequired && !gig?.startCodeSubmittedAt };
}
