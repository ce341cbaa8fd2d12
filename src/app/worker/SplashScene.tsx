import { useLayoutEffect } from "react";
import { EXPERIMENT_IDS, EXPERIMENT_OUT_IDS } from "#/domain/constants/experiments";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import type { Dispatch } from "#/state/dispatch";
import { ExperimentActions } from "#/state/experiments";
import { useAppDispatch } from "#/state/hooks";
import type { Table } from "#/state/schemas/normalize";
import { getAuthToken, getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import type { LoginRecord } from "#/state/worker/loginRecord";
import { SplashImage } from "../SplashImage";

/** Decides, once at every start, whether somebody is signed in. */
export function SplashScene() {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    restoreSession(dispatch).then((isRestored) => {
      navigate(isRestored ? "Experiment" : "Tutorial");
    });
  }, [dispatch]);
  return <SplashImage app="work" />;
}

async function restoreSession(dispatch: Dispatch) {
  await dispatch(
    ExperimentActions.getMeExperiment(EXPERIMENT_IDS.CORVANE_SIGN_UP, {
      authenticate: false,
      userId: 0,
      out: EXPERIMENT_OUT_IDS.CORVANE_SIGN_UP_ENABLED,
    }),
  );
  const token = await getAuthToken();
  const isApproved = (await getStored("approved")) === true;
  const users = await getStored<Table<User>>("user");
  const login = await getStored<LoginRecord>("login");
  if (!token || !isApproved || !users || !login) return false;
  dispatch(WorkerActions.setUserData(users, login));
  return true;
}
