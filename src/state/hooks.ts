import { useDispatch, useSelector } from "react-redux";
import type { BusinessAppState } from "./business/reducer";
import type { Dispatch } from "./dispatch";
import type { WorkerAppState } from "./worker/reducer";

export const useAppDispatch = useDispatch.withTypes<Dispatch>();

/** Read the store of the app that a screen belongs to. */
export const useWorkerState = useSelector.withTypes<WorkerAppState>();
export const useBusinessState = useSelector.withTypes<BusinessAppState>();

/** What both stores hold, for the screens that both apps share. */
export const useSharedState = useSelector.withTypes<WorkerAppState | BusinessAppState>();
