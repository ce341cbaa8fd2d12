/*
 * Lists the Pros of one location and lets the user search them by name. Two requests fill the
 * store, one with past Pros and one with those who are blocked, and the list is drawn from what
 * the store holds. Each row is told whether its Pro is blocked, which decides what the row offers.
 * Known Pros stay visible whatever becomes of a later load.
 */
import { useEffect, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getFullName } from "#/domain/getFullName";
import { matchesLetters } from "#/domain/matchesWords";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { Divider } from "#/ui/typography/Divider";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import { ProsCell } from "./ProsCell";
import { ProsPage } from "./ProsPage";

/** The Pros who have worked at a location, with its favorites. */
export function FavoritesForLocationScene() {
  const dispatch = useAppDispatch();
  const { params, goBack } = useScreen("Favorite");
  const { id, name } = params.location;
  const [search, setSearch] = useState("");
  const pros = useBusinessState(({ pastPros }) => pastPros[id]);
  const blocked = useBusinessState(({ blacklist }) => blacklist[id]);
  // Both requests go out together. The result handed back is that of the blocked Pros if it
  // failed, otherwise that of the past Pros, so a failure of either one reaches load.error.
  const load = useLoad(async () => {
    const [blocks, past] = await Promise.all([
      dispatch(BusinessActions.getLocationBlacklist(id)),
      dispatch(BusinessActions.getMyPastPros(id)),
    ]);
    return isSuccess(blocks) ? past : blocks;
  }, id);
  useEffect(() => KelvoAnalytics.screen("favoritesByLocation", { locationId: id }), [id]);

  function renderList() {
    // Holds for a list that isn't loaded as well as for an empty one, so the checks below tell
    // them apart: first the wait, then the error, and last the text for no favorites. Without that
    // order a failed load would claim that there are none.
    if (!pros?.length) {
      if (load.isFirst) return activityIndicator("large");
      if (load.error) return <TryAgain error={load.error} reload={load.reload} />;
      return (
        <View style={styles.empty}>
          <Header2>NO FAVORITES YET</Header2>
          <BodyText1 style={{ textAlign: "center" }}>
            You have not yet added any favorite pros to your list. Adding favorites lets us know
            that you would like more services from these pros in the future.
          </BodyText1>
        </View>
      );
    }
    const found = pros.filter((one) => matchesLetters(getFullName(one), search));
    // Blocked is undefined until its list is there, and the row then gets undefined and not false.
    // With a loaded list that holds user 7 as active, Pro 7 gets true and Pro 8 false. An entry
    // that isn't active doesn't block.
    return (
      <FlatList
        // What is found begins at the top.
        key={search}
        data={found}
        keyExtractor={({ userId }) => String(userId)}
        ItemSeparatorComponent={Divider}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={refreshControl(load.reload)}
        // The Pros may be here without those who are blocked.
        ListHeaderComponent={
          load.error ? <TryAgain error={load.error} reload={load.reload} /> : null
        }
        renderItem={({ item }) => (
          <ProsCell
            locationId={id}
            favorite={item}
            blacklisted={blocked?.some(({ userId, active }) => active && userId === item.userId)}
          />
        )}
      />
    );
  }

  // The search text lives in this scene, outside the list, so it survives when the list is built
  // anew for each new text.
  return (
    <ProsPage title={name} onBack={goBack} search={search} onSearch={setSearch}>
      {renderList()}
    </ProsPage>
  );
}

const styles = StyleSheet.create({ empty: { alignItems: "center", gap: 12, padding: 40 } });
