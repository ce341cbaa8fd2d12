import { EXPERIMENT_IDS, EXPERIMENT_OUT_IDS } from "#/domain/constants/experiments";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { isSuccess } from "#/state/api/call";
import { atMost } from "#/state/atMost";
import { ExperimentActions } from "#/state/experiments";
import { useAppDispatch } from "#/state/hooks";
import type { Table } from "#/state/schemas/normalize";
import { getAuthToken, getStored } from "#/state/session";
import type { LoginRecord } from "#/state/worker/account/loginRecord";
import { WorkerActions } from "#/state/worker/actions";
import { SplashImage } from "../SplashImage";
import { useLeadOn } from "../useLeadOn";
import { resumeSignUp } from "./resumeSignUp";

const EXPERIMENT_MAY_TAKE_MS = 4_000;

/** Decides, once at every start, where the worker belongs. */
export function SplashScene() {
  const dispatch = useAppDispatch();

  useLeadOn(async () => {
    const out = EXPERIMENT_OUT_IDS.CORVANE_SIGN_UP_ENABLED;
    // The first signed-out screen shows at once. Its buttons find the answer in the store.
    const signUpTrack = dispatch(
      ExperimentActions.getMeExperiment(EXPERIMENT_IDS.CORVANE_SIGN_UP, {
        authenticate: false,
        userId: 0,
        out,
      }),
    );

    const isApproved = (await getStored("approved")) === true;
    const page = await getStored<number>("registrationPage");
    if (page !== null && !isApproved) {
      const track = await atMost(EXPERIMENT_MAY_TAKE_MS, signUpTrack);
      const isShortTrack = track !== undefined && isSuccess(track) && track.response[out] === true;
      return dispatch(resumeSignUp(page, isShortTrack));
    }

    const token = await getAuthToken();
    const users = await getStored<Table<User>>("user");
    const login = await getStored<LoginRecord>("login");
    if (!token || !isApproved || !users || !login) {
      return () => navigate("Tutorial", { hasToken: token !== null });
    }
    dispatch(WorkerActions.setUserData(users, login));
    return () => navigate("Experiment");
  });

  return <SplashImage app="work" />;
}
