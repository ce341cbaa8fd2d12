/*
 * Starts the business app: AppRoot supplies the store, and BookRoot inside it loads the types and
 * enums and draws the navigator from businessRoutes. Each change of route is written to the store.
 */
import { useEffect } from "react";
import { AppNavigator } from "#/navigation/AppNavigator";
import { onAppState } from "#/platform/appState";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { RouterActions } from "#/state/router";
import { AddressSignIn } from "../AddressSignIn";
import { AppRoot } from "../AppRoot";
import { useStoredImpersonation } from "../useStoredImpersonation";
import { businessRoutes } from "./routes";

/** The business app. */
export function ZoroZuzeze() {
  return (
    <AppRoot appName="ZoroZuzeze">
      <AddressSignIn>
        <BookRoot />
      </AddressSignIn>
    </AppRoot>
  );
}

/** Stays mounted for the whole life of the process. */
function BookRoot() {
  const dispatch = useAppDispatch();
  useStoredImpersonation();
  // Fetches once on mounting and again whenever the app becomes active. What onAppState returns
  // serves React as the cleanup of the effect.
  useEffect(() => {
    function findTypes() {
      dispatch(BusinessActions.findTypes());
      dispatch(BusinessActions.getAllEnums());
    }
    findTypes();
    return onAppState((state) => state === "active" && findTypes());
  }, [dispatch]);
  return (
    <AppNavigator
      tree={businessRoutes}
      onRouteChange={(name) => dispatch(RouterActions.setRouteName(name))}
    />
  );
}
