/*
 * Lists the locations of one organization that have past Pros, narrowed by a search, and opens
 * "Favorite" for the one pressed. The rows are read from the store, while the load only tells
 * whether to show a spinner, an error or a way to reload. Search text is kept here and passed to
 * ProsPage, which draws the field around the list.
 */
import { useEffect, useMemo, useState } from "react";
import { FlatList, Pressable, StyleSheet, Text } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { matchesWords } from "#/domain/matchesWords";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { LocationCell } from "#/shared/places/LocationCell";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { PastProsIcon } from "#/ui/icons/status";
import { Divider } from "#/ui/typography/Divider";
import { ProsPage } from "./ProsPage";

/** The locations of the business where Pros have worked. */
export function ProsScene() {
  const dispatch = useAppDispatch();
  const { params, goBack } = useScreen("Pros");
  // Both the load and the filter go by this id, taken from the screen's params.
  const { id } = params.organization;
  const [search, setSearch] = useState("");
  const locations = useBusinessState(({ locationEntities }) => locationEntities.locations);
  const load = useLoad(() => dispatch(BusinessActions.getOrgLocations(id)), id);
  // The empty dependency list reports the screen once per mount and not again with each letter of
  // the search.
  useEffect(() => KelvoAnalytics.screen("pastProsScene"), []);

  // The store can hold locations of other organizations, so each one is checked by its id. A count
  // of 0 or a missing count drops the location: an active one with 3 past Pros stays if its name
  // matches the search, one with 0 goes.
  const found = useMemo(
    () =>
      Object.values(locations).filter(
        ({ organizationId, active, pastProsCount, name }) =>
          organizationId === id && active && pastProsCount && matchesWords(name, search),
      ),
    [locations, id, search],
  );

  // The order matters. The spinner belongs to the first load only, and an error takes the page
  // only when there are no rows, so a failed reload leaves the rows already found on the screen.
  function renderList() {
    if (load.isFirst) return activityIndicator("large");
    if (found.length === 0) {
      if (load.error) return <TryAgain error={load.error} reload={load.reload} />;
      return (
        <EmptyState
          imageKey="connectionSearchNoResultsEmpty"
          header="You have no past Pros"
          subtext="Pros that complete shifts at your location appear here. Ready for your first shift?"
          buttonText="BOOK A SHIFT"
          onPressButton={() => navigate("ShiftRequest")}
          refreshControl={refreshControl(load.reload)}
        />
      );
    }
    // A changed key makes React mount a new list, which drops the old scroll offset. Handled taps
    // let a row be pressed while the keyboard is still open.
    return (
      <FlatList
        // What is found begins at the top.
        key={search}
        data={found}
        keyExtractor={(location) => String(location.id)}
        ItemSeparatorComponent={Divider}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={refreshControl(load.reload)}
        renderItem={({ item: location }) => (
          <Pressable
            role="button"
            onPress={() => navigate("Favorite", { location })}
            style={({ pressed }) => pressed && { opacity: 0.6 }}
          >
            <LocationCell location={location} showPhoto={false}>
              <Text style={styles.count}>{location.pastProsCount}</Text>
            </LocationCell>
          </Pressable>
        )}
      />
    );
  }

  return (
    <ProsPage
      title="Past Pros"
      icon={<PastProsIcon />}
      onBack={goBack}
      search={search}
      onSearch={setSearch}
      placeholder="SEARCH LOCATIONS"
    >
      {renderList()}
    </ProsPage>
  );
}

const styles = StyleSheet.create({
  count: {
    marginRight: 26,
    fontFamily: "BebasNeueRegular",
    fontSize: 23,
    color: colors.basil,
    textAlign: "right",
  },
});
