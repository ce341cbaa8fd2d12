/*
 * Lists the active locations of the business, narrows them by a search on their names and leads to
 * the form that edits or adds one. The load writes to the store and the list reads from there, so
 * rows already known can show while a request runs. ListFoot gets the state of that load and tells
 * below the rows whether it is still running or has failed.
 */
import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { matchesLetters } from "#/domain/matchesWords";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { LocationCell } from "#/shared/places/LocationCell";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { refreshControl } from "#/ui/display/refreshControl";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { NewSerachBar } from "#/ui/inputs/NewSerachBar";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { useKeyboardLift } from "#/ui/keyboard/useKeyboardLift";
import { ListFoot } from "../ListFoot";
import { useActiveLocations } from "../useActiveLocations";

/** Where the business needs Pros. */
export function LocationsScene() {
  const { goBack } = useScreen("Locations");
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const organization = useBusinessState(
    ({ organizationEntities }) => organizationEntities.organizations[organizationId],
  );
  const locations = useActiveLocations();
  // Also serves as the key of the list: each change of the text mounts a new FlatList, which drops
  // the old scroll position.
  const [search, setSearch] = useState("");
  const lift = useKeyboardLift();
  useEffect(() => KelvoAnalytics.screen("locationsScene"), []);

  const load = useLoad(async () => {
    // The form of a location offers them.
    await dispatch(BusinessActions.getOrganizationBillingAccounts(organizationId));
    // The accounts are awaited first but their result is not looked at. Only this answer decides
    // what the foot of the list shows.
    return dispatch(BusinessActions.getOrgLocations(organizationId));
  });
  // The same reload serves here, in the pull to refresh and in the retry of ListFoot.
  useRenewal(load.reload);

  // Without an id it opens the form for a new location. The button calls it through an arrow
  // function, as the press event would otherwise arrive as locationId.
  function open(locationId?: number) {
    // The key locationId is left out altogether for a new location, and its absence is what puts
    // the form into adding.
    navigate("LocationDetail", { ...(locationId && { locationId }), organization });
    const about = { action: "onPress", view: "locations", organizationId };
    if (locationId) KelvoAnalytics.track("editLocation", { ...about, location: locationId });
    else KelvoAnalytics.track("addLocation", about);
  }

  // Worked out anew on each render from the store and the text, so a reload keeps the search in
  // force.
  const found = locations.filter(({ name }) => matchesLetters(name, search));
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="LOCATIONS" showBack onPressLeft={goBack} />
      <NewSerachBar text={search} onChangeText={setSearch} />
      <FlatList
        // What is found begins at the top.
        key={search}
        data={found}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingBottom: lift }}
        refreshControl={refreshControl(load.reload)}
        ListFooterComponent={<ListFoot {...load} />}
        renderItem={({ item }) => (
          <Pressable accessibilityRole="button" onPress={() => open(item.id)} style={styles.row}>
            <LocationCell location={item} />
          </Pressable>
        )}
      />
      <ActionButtonView title="ADD NEW LOCATION" onPress={() => open()} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.separator },
});
