/*
 * Shows the splash image while stored data is read, then leads on to one of three ends: an
 * unfinished sign-up, the signed-out `Tutorial`, or `Experiment` for a restored worker. The
 * decision returns its navigation as a function, so that `useLeadOn` can drop it if the splash has
 * closed meanwhile.
 */
import type { User } from "#/domain/records/user";
import { useSignUpTrack } from "#/features/onboarding/worker/useSignUpTrack";
import { navigate } from "#/navigation/navigation";
import { whenIdle } from "#/platform/startUp/whenIdle";
import { useAppDispatch } from "#/state/hooks";
import type { Table } from "#/state/schemas/normalize";
import { getAuthToken, getStored, getUnfinishedSignUp } from "#/state/session";
import type { LoginRecord } from "#/state/worker/account/loginRecord";
import { WorkerActions } from "#/state/worker/actions";
import { SplashImage } from "../SplashImage";
import { useLeadOn } from "../useLeadOn";
import { resumeSignUp } from "./resumeSignUp";

/** Decides, once at every start, where the worker belongs. */
export function SplashScene() {
  const dispatch = useAppDispatch();
  const findSignUpTrack = useSignUpTrack();

  useLeadOn(async () => {
    const page = await getUnfinishedSignUp();
    // Compared with null because page 0 would be an unfinished sign-up too. It comes before the
    // token check, so a half-finished sign-up wins over a stored session.
    if (page !== null) return dispatch(resumeSignUp(page, await findSignUpTrack()));

    const token = await getAuthToken();
    const isApproved = (await getStored("approved")) === true;
    const users = await getStored<Table<User>>("user");
    const login = await getStored<LoginRecord>("login");
    // One missing piece is enough to count as signed out.
    if (!token || !isApproved || !users || !login) {
      // The first signed-out screen shows at once. Its buttons find the answer in the store.
      whenIdle().then(findSignUpTrack);
      return () => navigate("Tutorial", { hasToken: token !== null });
    }
    // The store is filled before navigating, so `Experiment` finds the user there.
    dispatch(WorkerActions.setUserData(users, login));
    return () => navigate("Experiment");
  });

  return <SplashImage app="work" />;
}
