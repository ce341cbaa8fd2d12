import { useDispatch, useSelector } from "react-redux";
import type { BusinessAppState } from "./business/reducer";
import type { Dispatch } from "./dispatch";
import { isImpersonation } from "./session";
import type { WorkerAppState } from "./worker/reducer";

export const useAppDispatch = useDispatch.withTypes<Dispatch>();

/** For the screens of one app. */
export const useWorkerState = useSelector.withTypes<WorkerAppState>();
export const useBusinessState = useSelector.withTypes<BusinessAppState>();

/** For the screens that both apps share. */
export const useSharedState = useSelector.withTypes<WorkerAppState | BusinessAppState>();

/** Whether a staff member acts as the user. */
export const useIsImpersonation = () =>
  useSharedState(({ impersonation }) => isImpersonation(impersonation));
