import type { Shift } from "#/domain/records/shift";
import { useWorkerState } from "#/state/hooks";

/** The codes with which a worker proves that they met somebody of the business. */
export function useShiftCodes(gig: Shift | undefined) {
  const isOn = useWorkerState(
    ({ me }) => me.experiments.ProShiftCode?.proShiftCodeEnabled === true,
  );
  const areRequired = isOn && gig?.startEndCodeRequired === true;
  return { areRequired, isStartCodeMissing: areRequired && !gig?.startCodeSubmittedAt };
}
