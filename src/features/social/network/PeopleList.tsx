/*
 * Shows the people of one connection type as a scrolling list, or whatever stands in for it while
 * there are no rows. The rows and their answers come from `people`, while `load` supplies the
 * error, the first-load state and the reload. `PersonRow` receives the whole `people` object as
 * its actions.
 */
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import type { ConnectionType } from "#/domain/constants/connections";
import { strings } from "#/strings/tableB";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import type { useLoad } from "#/ui/hooks/useLoad";
import { LongList } from "#/ui/lists/LongList";
import { Divider } from "#/ui/typography/Divider";
import { type NetworkPeople, PersonRow } from "./PersonRow";

/**
 * Keyed by connection type, so `empty[type]` can be spread straight into `EmptyState`; `as const`
 * keeps the image keys as literal types.
 */
const empty = {
  CONNECTION_INVITATION: {
    imageKey: "connectionInvitationsEmpty",
    header: strings.no_invites,
    subtext: strings.we_ll_notify_you,
  },
  CONNECTION_SUGGESTION: {
    imageKey: "connectionSuggestionsEmpty",
    header: strings.no_suggestions,
    subtext: strings.no_suggestions_subtitle,
  },
} as const;

type Props = {
  type: ConnectionType;
  people: NetworkPeople;
  load: ReturnType<typeof useLoad>;
  header?: ReactElement;
  /** Says why somebody is suggested. */
  hasReasons?: boolean;
};

/** Everybody of one kind, page by page. */
export function PeopleList({ type, people, load, header, hasReasons = true }: Props) {
  // The error and first-load states matter just while there are no rows: if a reload fails with 20
  // people already shown, those 20 stay. The error is tested before the spinner, so a failed load
  // offers a retry.
  if (people.rows.length === 0) {
    if (load.error) return <TryAgain {...load} />;
    if (load.isFirst) return activityIndicator("large");
    return (
      <EmptyState
        {...empty[type]}
        headerView={header}
        refreshControl={refreshControl(load.reload)}
      />
    );
  }
  // `busy` is passed as `extraData` because it can change while `rows` stays the same, and the
  // rows must then be drawn again.
  return (
    <LongList
      data={people.rows}
      extraData={people.busy}
      keyExtractor={({ user }) => String(user.id)}
      renderItem={({ item }) => (
        <PersonRow row={item} type={type} actions={people} hasReason={hasReasons} />
      )}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={header}
      ListFooterComponent={
        people.isLoadingMore ? <View style={styles.foot}>{activityIndicator("small")}</View> : null
      }
      refreshControl={refreshControl(load.reload)}
      onEndReached={people.loadMore}
      onEndReachedThreshold={0.25}
    />
  );
}

const styles = StyleSheet.create({ foot: { height: 50 } });
