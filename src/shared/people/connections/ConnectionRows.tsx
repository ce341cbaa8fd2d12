/*
 * Lays members out as a long list of `ConnectionListRow`s with dividers, for both the plain lists
 * and the search. It holds no data itself: the caller passes the members and, where they apply,
 * the ways to reload and to fetch more.
 */
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import type { Member } from "#/domain/records/network";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { useKeyboardLift } from "#/ui/keyboard/useKeyboardLift";
import { LongList } from "#/ui/lists/LongList";
import { Divider } from "#/ui/typography/Divider";
import { ConnectionListRow } from "./ConnectionListRow";

type Props = {
  members: readonly Member[];
  onPress: (member: Member) => void;
  onStartChat?: (userId: number) => void;
  query?: string;
  header?: ReactElement;
  /**
   * Without it the list cannot be pulled down to refresh.
   */
  reload?: () => Promise<unknown>;
  loadMore?: () => void;
  isLoadingMore?: boolean;
};

/**
 * `extraData` makes the rows redraw when only the query changes. "handled" lets a tap reach a row
 * while the keyboard is open, instead of just closing it.
 */
export const ConnectionRows = ({
  members,
  onPress,
  onStartChat,
  query,
  header,
  reload,
  loadMore,
  isLoadingMore = false,
}: Props) => (
  <LongList
    data={members}
    extraData={query}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (
      <ConnectionListRow
        connectionProfile={item}
        query={query}
        onPress={onPress}
        onStartChat={onStartChat}
      />
    )}
    ItemSeparatorComponent={Divider}
    ListHeaderComponent={header}
    ListFooterComponent={
      isLoadingMore ? <View style={styles.foot}>{activityIndicator("small")}</View> : null
    }
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={{ paddingBottom: useKeyboardLift() }}
    refreshControl={reload && refreshControl(reload)}
    onEndReached={loadMore}
    onEndReachedThreshold={0.25}
  />
);

const styles = StyleSheet.create({ foot: { height: 50 } });
