/*
 * Searches members by name, business or both, and shows the outcome below the form. The form owns
 * the two texts and passes them to `useSearch` on a press or on the keyboard's search key, so
 * typing alone starts nothing. The hook's whole result goes to `Results`, which picks one of five
 * views, and a press on a member opens the profile.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { Member } from "#/domain/records/network";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { HeadlineLabel } from "#/shared/people/HeadlineLabel";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator, animationGifIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { compactField } from "#/ui/inputs/compactField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { useKeyboardLift } from "#/ui/keyboard/useKeyboardLift";
import { LongList } from "#/ui/lists/LongList";
import { Divider } from "#/ui/typography/Divider";
import { Caption, Header2 } from "#/ui/typography/Typography";
import { useSearch } from "./useSearch";

const { analyticsScreen, analyticsTrack } = connectionsAnalytics;

/** Finds members by their name, and by where they work. */
export function ConnectionsSearchScene() {
  const { goBack } = useScreen("ConnectionsSearch");
  const results = useSearch();
  const [name, setName] = useState("");
  const [business, setBusiness] = useState("");
  useEffect(() => analyticsScreen.connectionsSearchScene(), []);

  // Runs for the button and for both fields. Closing the keyboard leaves the room below the form
  // to the results.
  function search() {
    hideKeyboard();
    results.search(name, business);
  }

  // Shared by both inputs. `as const` keeps "search" a literal type instead of a plain string, as
  // a key type has to be.
  const field = {
    ...compactField,
    autoCorrect: false,
    returnKeyType: "search",
    onSubmitEditing: search,
  } as const;
  // A count of 1 takes the singular string, and 0 or 12 the plural. The text is hidden during a
  // search and after an error, but the band keeps its least height, so the view below doesn't
  // jump.
  const { count } = results.found;

  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack onPressLeft={goBack} title={strings.search} />
      <View style={styles.form}>
        <FloatingLabelTextInput
          {...field}
          placeholder={strings.first_and_last_name}
          value={name}
          onChangeText={setName}
        />
        <View style={styles.row}>
          <FloatingLabelTextInput
            {...field}
            placeholder={strings.business}
            value={business}
            onChangeText={setBusiness}
          />
          <KelvoButton
            labelSize={12}
            isLoading={results.isSearching}
            isDisabled={!name && !business}
            disabledStyle={{ backgroundColor: colors.grey }}
            onPress={search}
            style={styles.button}
          >
            {strings.search.toUpperCase()}
          </KelvoButton>
        </View>
      </View>
      <View style={styles.band}>
        {results.isSearching || results.error ? null : (
          <Caption color={colors.steel}>
            {`${count} ${count === 1 ? strings.result : strings.results}`}
          </Caption>
        )}
      </View>
      <Results {...results} />
    </View>
  );
}

/**
 * The order of the tests matters: a running search hides an earlier error or list, and `hasAsked`
 * has to come before the test for no members, or a form not yet used would say that nobody was
 * found.
 */
function Results(results: ReturnType<typeof useSearch>) {
  const { hasAsked, isSearching, error, reload, found, loadMore, isLoadingMore } = results;
  // Called before the early returns, because hooks must run in the same order on each render.
  const lift = useKeyboardLift();
  if (isSearching) return animationGifIndicator(80);
  if (error) return <TryAgain error={error} reload={reload} />;
  if (!hasAsked) {
    return (
      <EmptyState
        imageKey="connectionSuggestionsEmpty"
        header={strings.search_the_kelvo_network}
        subtext={strings.find_and_connect_with_friends}
      />
    );
  }
  if (found.members.length === 0) {
    return (
      <EmptyState
        imageKey="connectionSearchNoResultsEmpty"
        header={strings.no_results_found}
        subtext={strings.check_your_spelling}
      />
    );
  }
  // With 45 found and 20 loaded this is 25. It serves the label alone: `hasMore` decides whether
  // there is a footer, and at 0 or less the footer stays but shows no number.
  const left = found.count - found.members.length;
  // `loadMore` is called near the end of the list and by a press on the footer. `handled` lets a
  // tap on a member work while the keyboard is up, and the bottom padding lets the last rows
  // scroll clear of it.
  return (
    <LongList
      data={found.members}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Result member={item} />}
      ItemSeparatorComponent={Divider}
      ListFooterComponent={
        found.hasMore ? (
          <Pressable accessibilityRole="button" onPress={loadMore} style={styles.more}>
            {isLoadingMore ? activityIndicator("small") : null}
            {!isLoadingMore && left > 0 ? <Caption>{strings.show_n_more(left)}</Caption> : null}
          </Pressable>
        ) : null
      }
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: lift }}
      onEndReached={loadMore}
      onEndReachedThreshold={0.25}
    />
  );
}

function Result({ member: { id, firstName, lastName, photoUrl, headline } }: { member: Member }) {
  function open() {
    navigate("KelvoProfile", { userId: id, fromScene: "Search" });
    analyticsTrack.connectionsSearchResultPressed(id);
  }
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [styles.result, pressed && { opacity: 0.2 }]}
    >
      <AvatarPhoto photoUrl={photoUrl} size={35} />
      <View style={{ flex: 1 }}>
        <Header2>{getFullName({ firstName, lastName })}</Header2>
        <HeadlineLabel headline={headline} />
      </View>
    </Pressable>
  );
}

/**
 * The footer `more` has a fixed height, so changing its label for the spinner doesn't move the
 * list.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  form: { minHeight: 145, paddingBottom: 10 },
  row: { flexDirection: "row", alignItems: "flex-end" },
  button: { width: 138, minHeight: 33, marginRight: 20, borderRadius: 3 },
  band: {
    minHeight: 32,
    justifyContent: "center",
    paddingHorizontal: 20,
    backgroundColor: colors.porcelain,
  },
  result: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.white,
  },
  more: {
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: 1,
    borderTopColor: colors.smoke,
  },
});
