import { useEffect } from "react";
import { AppNavigator } from "#/navigation/AppNavigator";
import { tell } from "#/platform/services/tell";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { RouterActions } from "#/state/router";
import { WorkerActions } from "#/state/worker/actions";
import { useAsk } from "#/ui/hooks/useAsk";
import { AddressSignIn } from "../AddressSignIn";
import { AppRoot } from "../AppRoot";
import { Links } from "../root/Links";
import { useAppRoot } from "../root/useAppRoot";
import { useSession } from "../root/useSession";
import { workerRoutes } from "./routes";

/** The worker app. */
export function DeroDoveri() {
  return (
    <AppRoot appName="DeroDoveri">
      <AddressSignIn>
        <Life />
        <Links />
        <Screens />
      </AddressSignIn>
    </AppRoot>
  );
}

/** What runs for the whole life of the process. On its own, what it learns doesn't draw all screens anew. */
function Life() {
  const dispatch = useAppDispatch();
  // The skills are the only ones that a sign-out drops.
  const hasTypes = useWorkerState(({ entities }) => Object.keys(entities.skills ?? {}).length > 0);
  const lacksTypes = useAppRoot() > 0 && !hasTypes;
  useAsk(lacksTypes ? [() => dispatch(WorkerActions.findTypes())] : [], String(lacksTypes));
  useSession();

  useEffect(() => {
    tell("uxcam start", {});
    return () => tell("uxcam stop", {});
  }, []);
  return null;
}

function Screens() {
  const dispatch = useAppDispatch();
  return (
    <AppNavigator
      tree={workerRoutes}
      onRouteChange={(name) => dispatch(RouterActions.setRouteName(name))}
    />
  );
}
