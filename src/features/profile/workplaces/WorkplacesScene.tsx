/*
 * Loads the worker's workplaces and favorites into the store and shows them as a searchable,
 * sorted list. The outer scene owns the loading and decides between spinner, retry, list and empty
 * state; the inner list takes the places from it and joins them with gigs, favorites and locations
 * from the store. The sort order lives in storage and not in the store, so it is read again on
 * each focus.
 */
import { useEffect, useState } from "react";
import { FlatList, Pressable, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { sortWorkplaces } from "#/domain/places/workplaces";
import { writeAddress } from "#/domain/places/writeAddress";
import type { Workplace } from "#/domain/records/account";
import { navigate } from "#/navigation/navigation";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { ownGigs } from "#/state/worker/gigs/ownGigs";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { MenuIcon } from "#/ui/icons/actions";
import { NewSerachBar } from "#/ui/inputs/NewSerachBar";
import { useKeyboardLift } from "#/ui/keyboard/useKeyboardLift";
import { Divider } from "#/ui/typography/Divider";
import { FavoriteToggle } from "./FavoriteToggle";
import { orderTitles, readOrder } from "./order";
import { RestaurantCell } from "./RestaurantCell";

/** The places where the worker has worked, and which of them they like. */
export function WorkplacesScene() {
  const { goBack } = useScreen("Workplaces");
  const dispatch = useAppDispatch();
  // Only the first entry of the workplaces is looked at. Without an entry this is undefined, which
  // the page treats just like an empty list.
  const places = useWorkerState(({ entities }) => Object.values(entities.workplaces)[0]?.locations);
  const load = useLoad(async () => {
    // The two requests don't depend on each other and run side by side. Their answers reach the
    // screen through the store; the results here only tell whether the load succeeded.
    const [found, liked] = await Promise.all([
      dispatch(WorkerActions.findMyWorkplaces()),
      dispatch(WorkerActions.findFavoriteList()),
    ]);
    // One result has to speak for both: a failure to find the workplaces comes first, otherwise
    // the result of the favorites counts. So the load is a success only if both were.
    return isSuccess(found) ? liked : found;
  });
  useEffect(() => {
    // The event carries the sort order, so it has to wait until that is read. It is sent once for
    // each mount, not on each return to the screen.
    readOrder().then((order) =>
      KelvoAnalytics.screen("workplacesScene", { sortBy: orderTitles[order] }),
    );
  }, []);

  function renderPage() {
    // The order of these checks matters. While the load has an error, the retry view takes the
    // place of the list, even if the store holds places; and the empty state comes last, so that
    // it isn't shown before the first load is through.
    if (load.isFirst) return activityIndicator("large");
    if (load.error) return <TryAgain {...load} />;
    if (places?.length) return <Places places={places} refresh={load.reload} />;
    return (
      <EmptyState
        header={strings.you_havent_worked_any_gigs_yet}
        subtext={strings.all_restaurants_where}
        refreshControl={refreshControl(load.reload)}
      />
    );
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar
        title={strings.where_i_have_worked_title}
        showBack
        onPressLeft={goBack}
        rightView={
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={strings.sort}
            onPress={() => navigate("RestaurantsSorter")}
          >
            <MenuIcon tintColor={colors.chalkboard} />
          </Pressable>
        }
      />
      {renderPage()}
    </View>
  );
}

type Props = { places: readonly Workplace[]; refresh: () => Promise<unknown> };

function Places({ places, refresh }: Props) {
  const gigs = useWorkerState(ownGigs);
  const favorites = useWorkerState(({ entities }) => entities.favorites);
  const locations = useWorkerState(({ entities }) => entities.locations);
  // Null means not read yet. Starting with a default order instead would show the rows in that
  // order first and then make them jump.
  const [order, setOrder] = useState<Awaited<ReturnType<typeof readOrder>> | null>(null);
  const [search, setSearch] = useState("");
  const lift = useKeyboardLift();
  // Another screen changes it.
  useOnFocus(() => {
    readOrder().then(setOrder);
  });
  // This return has to stay below the hooks, because React needs the same hooks to run in each
  // render.
  if (!order) return null;

  // Built anew on each render, so a typed letter, a changed favorite or a new order shows at once
  // without another request.
  const rows = sortWorkplaces(places, order, {
    search,
    favorites: Object.values(favorites),
    gigs,
  });
  return (
    <FlatList
      data={rows}
      keyExtractor={({ locationId }) => String(locationId)}
      ListHeaderComponent={<NewSerachBar text={search} onChangeText={setSearch} />}
      ItemSeparatorComponent={Separator}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1, paddingBottom: lift }}
      refreshControl={refreshControl(refresh)}
      renderItem={({ item }) => {
        // A location that the store doesn't hold gives an empty object, so the row still appears
        // with its name, and photoUrl is undefined.
        const { photoUrl, ...location } = locations[item.locationId] ?? {};
        return (
          <RestaurantCell
            name={item.locationName}
            address={writeAddress(location)}
            photoUrl={photoUrl}
          >
            <FavoriteToggle place={item} />
          </RestaurantCell>
        );
      }}
    />
  );
}

/**
 * Defined outside the component so that it stays the same component type between renders; an
 * inline one would make the list mount its separators anew each time.
 */
const Separator = () => (
  <View style={{ marginLeft: 15 }}>
    <Divider />
  </View>
);
