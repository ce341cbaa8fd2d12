import { bookAnalytics } from "#/analytics/bookAnalytics";
import { AppNavigator } from "#/navigation/AppNavigator";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { RouterActions } from "#/state/router";
import { useAsk } from "#/ui/hooks/useAsk";
import { AddressSignIn } from "../AddressSignIn";
import { AppRoot } from "../AppRoot";
import { Links } from "../root/Links";
import { useAppRoot } from "../root/useAppRoot";
import { useSession } from "../root/useSession";
import { businessRoutes } from "./routes";

/** The business app. */
export function ZoroZuzeze() {
  return (
    <AppRoot appName="ZoroZuzeze">
      <AddressSignIn>
        <Life />
        <Links />
        <Screens />
      </AddressSignIn>
    </AppRoot>
  );
}

/** The inbox reports itself. */
const reportedTabs: Record<string, string> = { Calendar: "calendar", Me: "me", More: "more" };

/** What runs for the whole life of the process. On its own, what it learns doesn't draw all screens anew. */
function Life() {
  const dispatch = useAppDispatch();
  const visits = useAppRoot();
  const types = [
    () => dispatch(BusinessActions.findTypes()),
    () => dispatch(BusinessActions.getAllEnums()),
  ];
  useAsk(visits > 0 ? types : [], visits);
  // The form for a new business signs in again by itself.
  const isLoggedIn = useBusinessState(({ me }) => me.isLoggedIn === true);
  // It also brings what Kelvo or a colleague has changed about the business.
  useSession(isLoggedIn, BusinessActions.getMe);
  return null;
}

function Screens() {
  const dispatch = useAppDispatch();

  function onRouteChange(name: string) {
    dispatch(RouterActions.setRouteName(name));
    const tab = reportedTabs[name];
    if (tab) bookAnalytics.tabSet(tab);
  }

  return <AppNavigator tree={businessRoutes} onRouteChange={onRouteChange} />;
}
