/*
 * Asks the phone verification experiment about one worker and waits for it no longer than
 * `ANSWER_MAY_TAKE_MS`. The answer is then read from the store, not taken from what the dispatch
 * returned.
 */
import { useStore } from "react-redux";
import { EXPERIMENT_IDS, EXPERIMENT_OUT_IDS } from "#/domain/constants/experiments";
import { ANSWER_MAY_TAKE_MS, atMost } from "#/state/atMost";
import { ExperimentActions } from "#/state/experiments";
import { useAppDispatch } from "#/state/hooks";
import type { WorkerAppState } from "#/state/worker/reducer";

/** Returns a function that tells whether this worker has to verify their phone while they sign up. */
export function usePhoneCheck() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState>();
  return async (worker: { email: string; userId: number }) => {
    const out = EXPERIMENT_OUT_IDS.PHONE_VERIFICATION_ENABLED;
    const ask = ExperimentActions.getMeExperiment(EXPERIMENT_IDS.PHONE_VERIFICATION, {
      ...worker,
      out,
    });
    await atMost(ANSWER_MAY_TAKE_MS, dispatch(ask));
    // With no answer in the store this compares undefined with true and gives false, as a plain no
    // would.
    return store.getState().me.experiments.PhoneVerification?.phoneVerificationEnabled === true;
  };
}
