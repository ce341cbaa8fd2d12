import { useStore } from "react-redux";
import { EXPERIMENT_IDS, EXPERIMENT_OUT_IDS } from "#/domain/constants/experiments";
import { ANSWER_MAY_TAKE_MS, atMost } from "#/state/atMost";
import { ExperimentActions, type ExperimentResult } from "#/state/experiments";
import { useAppDispatch } from "#/state/hooks";
import { getStored } from "#/state/session";
import type { WorkerAppState } from "#/state/worker/reducer";

/**
 * Returns a function that tells whether new workers take the short sign-up. The start asks, and
 * whoever comes later finds the answer. If there is none, it asks again, and at last goes by what the phone
 * was told before: who begins on one track and goes on with the other is asked everything twice.
 */
export function useSignUpTrack() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState>();
  const getAnswer = () => store.getState().me.experiments.CorvaneSignUp;

  async function ask() {
    const out = EXPERIMENT_OUT_IDS.CORVANE_SIGN_UP_ENABLED;
    const options = { authenticate: false, userId: 0, out };
    for (let tries = 0; tries < 2 && !getAnswer(); tries += 1) {
      await dispatch(ExperimentActions.getMeExperiment(EXPERIMENT_IDS.CORVANE_SIGN_UP, options));
    }
  }

  async function recall() {
    const CorvaneSignUp = await getStored<ExperimentResult>("signUpTrack");
    if (CorvaneSignUp) dispatch(ExperimentActions.recallExperiments({ CorvaneSignUp }));
  }

  return async () => {
    if (!getAnswer()) await atMost(ANSWER_MAY_TAKE_MS, ask());
    if (!getAnswer()) await recall();
    return getAnswer()?.corvaneSignUpEnabled === true;
  };
}
