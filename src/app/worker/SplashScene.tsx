import { EXPERIMENT_IDS, EXPERIMENT_OUT_IDS } from "#/domain/constants/experiments";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { atMost } from "#/state/atMost";
import { ExperimentActions } from "#/state/experiments";
import { useAppDispatch } from "#/state/hooks";
import type { Table } from "#/state/schemas/normalize";
import { getAuthToken, getStored } from "#/state/session";
import type { LoginRecord } from "#/state/worker/account/loginRecord";
import { WorkerActions } from "#/state/worker/actions";
import { SplashImage } from "../SplashImage";
import { useLeadOn } from "../useLeadOn";

const EXPERIMENT_MAY_TAKE_MS = 4_000;

/** Decides, once at every start, whether somebody is signed in. */
export function SplashScene() {
  const dispatch = useAppDispatch();

  useLeadOn(async () => {
    const signUpTrack = ExperimentActions.getMeExperiment(EXPERIMENT_IDS.CORVANE_SIGN_UP, {
      authenticate: false,
      userId: 0,
      out: EXPERIMENT_OUT_IDS.CORVANE_SIGN_UP_ENABLED,
    });
    await atMost(EXPERIMENT_MAY_TAKE_MS, dispatch(signUpTrack));

    const token = await getAuthToken();
    const isApproved = (await getStored("approved")) === true;
    const users = await getStored<Table<User>>("user");
    const login = await getStored<LoginRecord>("login");
    if (!token || !isApproved || !users || !login) return () => navigate("Tutorial");
    dispatch(WorkerActions.setUserData(users, login));
    return () => navigate("Experiment");
  });

  return <SplashImage app="work" />;
}
