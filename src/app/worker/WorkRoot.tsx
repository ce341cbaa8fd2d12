/*
 * Mounts the worker app from the outside in: the app shell, then the sign-in by address, then the
 * navigator over `workerRoutes`. `WorkRoot` is a component of its own because its hooks need to
 * run below `AppRoot`.
 */
import { useEffect } from "react";
import { AppNavigator } from "#/navigation/AppNavigator";
import { useAppDispatch } from "#/state/hooks";
import { RouterActions } from "#/state/router";
import { WorkerActions } from "#/state/worker/actions";
import { AddressSignIn } from "../AddressSignIn";
import { AppRoot } from "../AppRoot";
import { useStoredImpersonation } from "../useStoredImpersonation";
import { workerRoutes } from "./routes";

/** The worker app. */
export function DeroDoveri() {
  return (
    <AppRoot appName="DeroDoveri">
      <AddressSignIn>
        <WorkRoot />
      </AddressSignIn>
    </AppRoot>
  );
}

/** Stays mounted for the whole life of the process. */
function WorkRoot() {
  const dispatch = useAppDispatch();
  useStoredImpersonation();
  // `dispatch` keeps its identity, so the types are requested once per mount and not at each
  // render.
  useEffect(() => {
    dispatch(WorkerActions.findTypes());
  }, [dispatch]);
  return (
    <AppNavigator
      tree={workerRoutes}
      onRouteChange={(name) => dispatch(RouterActions.setRouteName(name))}
    />
  );
}
