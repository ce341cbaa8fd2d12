/*
 * Lists the other members of the organization by name, with a search and a way to invite more. The
 * users come from the store, and the load only refreshes them, so known teammates stay visible
 * while a request runs or after it fails. From them the render derives first the sorted team and
 * then the part that matches the search. The whole team, not the search result, decides between
 * spinner, retry, empty state and list.
 */
import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import { matchesLetters } from "#/domain/matchesWords";
import type { Teammate } from "#/domain/records/booking";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { TeammatesEmptyState } from "#/ui/artwork/emptyStates";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { NewSerachBar } from "#/ui/inputs/NewSerachBar";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { useKeyboardLift } from "#/ui/keyboard/useKeyboardLift";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";

/** The colleagues who book shifts too. */
export function UsersScene() {
  const { goBack } = useScreen("Users");
  const dispatch = useAppDispatch();
  const { organizationId, id: ownId } = useBusinessState(({ me }) => me);
  const users = useBusinessState(({ orgUsers }) => orgUsers);
  const [search, setSearch] = useState("");
  const load = useLoad(() => dispatch(BusinessActions.getOrgUsers(organizationId ?? 0)));
  // The same reload also serves pulling the list down and, through load, the retry.
  useRenewal(load.reload);
  const lift = useKeyboardLift();
  useEffect(() => KelvoAnalytics.screen("teammatesScene"), []);

  // The signed-in user is left out, so somebody alone in the organization gets the empty state.
  // The filter also makes a new array, which matters because sort works in place and would
  // otherwise reorder the one in the store.
  const team = users
    .filter(({ id }) => id !== ownId)
    .sort((one, other) => getFullName(one).localeCompare(getFullName(other)));
  // Only the full name is searched; a title shown in the row doesn't count.
  const found = team.filter((one) => matchesLetters(getFullName(one), search));

  function invite() {
    // The invitation screen takes the organization from its params, so it isn't opened without
    // one.
    if (!organizationId) return;
    navigate("InviteTeammate", { organizationId });
    KelvoAnalytics.track("addUser", { action: "onPress", view: "users", organizationId });
  }

  function renderTeam() {
    // The order of these checks matters: an empty team means "No teammates" only after the first
    // load is over and has not failed. Once there is a team, none of them applies. With five
    // teammates and a search that finds nobody, the list is drawn with no rows, not the empty
    // state.
    if (team.length === 0 && load.isFirst) return activityIndicator("large");
    if (team.length === 0 && load.error) return <TryAgain {...load} />;
    if (team.length === 0) {
      return (
        <View style={styles.empty}>
          <TeammatesEmptyState />
          <Header2>No teammates</Header2>
          <BodyText1 style={{ textAlign: "center" }}>
            You haven’t added any teammates yet. Who’s your first draft roster pick?
          </BodyText1>
          <KelvoButton onPress={invite}>ADD FIRST TEAMMATE</KelvoButton>
        </View>
      );
    }
    // A new key makes React mount a new list for each search text, which drops the old scroll
    // position. Taps on a row count even with the keyboard open, and the lift is added as padding
    // below the last row.
    return (
      <>
        <FlatList
          // What is found begins at the top.
          key={search}
          data={found}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, paddingBottom: lift }}
          refreshControl={refreshControl(load.reload)}
          renderItem={({ item }) => <UserCell user={item} />}
        />
        <ActionButtonView title="ADD NEW TEAMMATE" onPress={invite} />
      </>
    );
  }

  // The search bar stays outside renderTeam, so it keeps its place while the content below changes
  // or the list is mounted anew.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="TEAMMATES" showBack onPressLeft={goBack} />
      <NewSerachBar text={search} onChangeText={setSearch} />
      {renderTeam()}
    </View>
  );
}

/**
 * Opens the teammate by id alone; the record itself is not passed on. An empty title falls back to
 * "Team Member" just as a missing one does, which ?? would not do.
 */
const UserCell = ({ user }: { user: Teammate }) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => navigate("Teammate", { userId: user.id })}
    style={styles.row}
  >
    <AsyncImage source={{ uri: user.photoUrl }} size={40} />
    <View style={{ flex: 1 }}>
      <Header2>{getFullName(user)}</Header2>
      <BodyText2>{user.OrganizationUser?.title || "Team Member"}</BodyText2>
    </View>
  </Pressable>
);

/**
 * The empty state can center itself because flex lets it fill the space below the search bar.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 30 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
});
