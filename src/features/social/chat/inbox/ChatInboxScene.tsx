/*
 * Shows the user's conversations, or a notice in their place under impersonation, and lets the
 * user search them or pick a connection to write to. Inbox holds the text, the query type and
 * whether a search is open, and hands them to the search bar, the banner and the body. The query
 * type decides which search gets the text: useChatSearch for messages, ConnectionSearch for
 * connections. With the chat search experiment off, a plain title bar replaces the search bar and
 * the banner.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import type { ChatChannelSummary } from "#/domain/records/chat";
import { navigate } from "#/navigation/navigation";
import { useOnFocus } from "#/navigation/useOnFocus";
import { isProApp } from "#/platform/build/client";
import type { TextInput } from "#/platform/inputs/TextInput";
import { ChatSearchBar } from "#/shared/people/ChatSearchBar";
import { ConnectionSearch } from "#/shared/people/connections/ConnectionSearch";
import { useIsImpersonation, useSharedState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { LongList } from "#/ui/lists/LongList";
import { Divider } from "#/ui/typography/Divider";
import { Caption } from "#/ui/typography/Typography";
import { ChatDisabled } from "../ChatDisabled";
import { ChatInboxRow } from "./ChatInboxRow";
import { useChatSearch, useInbox } from "./useInbox";

/** What others have written to the user. */
export const ChatInboxScene = () => (useIsImpersonation() ? <ChatDisabled /> : <Inbox />);

/** A search looks through the conversations, or for a connection to write to. */
type QueryType = "messages" | "connections";

/**
 * Mounted just when nobody is impersonating the user, so the loading and the analytics below don't
 * run for an impersonated one.
 */
function Inbox() {
  const { load, conversations } = useInbox();
  // The strict comparison makes a user without the experiment count as one who has it switched
  // off.
  const canSearch = useSharedState(
    ({ me }) => me.experiments.ChatSearch?.chatSearchEnabled === true,
  );
  const myId = useSharedState(({ me }) => me.id ?? 0);
  const [query, setQuery] = useState("");
  const [isSearching, setIsSearching] = useState(false);
  const [queryType, setQueryType] = useState<QueryType>("messages");
  const field = useRef<TextInput>(null);
  // While connections are searched, the conversations get an empty query, so typing a person's
  // name doesn't also ask the servers for matching chats.
  const search = useChatSearch(queryType === "messages" ? query : "");
  useUnrecorded();
  useOnFocus(() => KelvoAnalytics.screen("chatInboxScene"));

  // Both buttons that call this are shown only if canSearch holds, since the field exists only
  // then. The query type changes first, so the text typed next goes to the connections.
  function writeNew() {
    setQueryType("connections");
    field.current?.focus();
  }

  // Puts back all three states together. If the query type stayed at "connections", the body would
  // go on showing the picker after the search was closed.
  function cancel() {
    setIsSearching(false);
    setQuery("");
    setQueryType("messages");
  }

  function renderBody() {
    // This comes before the checks on conversations, so that a user with an empty inbox can still
    // pick somebody to write to.
    if (canSearch && queryType === "connections") {
      const write = ({ id }: { id: number }) => {
        navigate("ChatChannel", { receiverUserId: id });
        // The way back leads to the conversations, with the new one.
        cancel();
      };
      return <ConnectionSearch userId={myId} query={query} onPick={write} />;
    }
    // Loading and failure matter here only while there is nothing to show. Once there are
    // conversations, a reload that runs or fails leaves them on the screen.
    if (conversations.length === 0) {
      // An error can still be set while the next attempt runs, hence the second condition: during
      // a retry the indicator shows instead.
      if (load.error && !load.isLoading) return <TryAgain {...load} />;
      if (load.isLoading) return activityIndicator("large");
      return <EmptyInbox isSearching={isSearching} onWrite={canSearch ? writeNew : undefined} />;
    }
    // Without a text the whole list is shown, and the state of the search is not looked at.
    if (!query) return <Conversations list={conversations} />;
    // An error goes before the results. After it, an absent found means that no answer has come
    // yet, while an empty array is an answer without matches and gives an empty list.
    if (search.error) return <TryAgain error={search.error} reload={search.reload} />;
    return search.found ? (
      <Conversations list={search.found} query={query} />
    ) : (
      activityIndicator("large")
    );
  }

  return (
    <View style={styles.scene}>
      {canSearch ? (
        <>
          <ChatSearchBar
            ref={field}
            query={query}
            onChange={setQuery}
            placeholder={queryType === "messages" ? strings.search : strings.search_connection}
            isSearching={isSearching}
            onSearch={() => setIsSearching(true)}
            onCancel={cancel}
          />
          <Banner {...{ queryType, query }} found={search.found?.length} />
        </>
      ) : (
        <PresentedNavigationBar title={strings.inbox_tab} />
      )}
      <View style={{ flex: 1 }}>{renderBody()}</View>
      {canSearch && !isSearching && conversations.length > 0 ? (
        <ActionButtonView fixed title={strings.new_message.toUpperCase()} onPress={writeNew} />
      ) : null}
    </View>
  );
}

type ListProps = { list: readonly ChatChannelSummary[]; query?: string };

/**
 * The query goes into extraData because the rows depend on it too: a list that compares only its
 * data could keep rows drawn for an earlier text.
 */
const Conversations = ({ list, query }: ListProps) => (
  <LongList
    data={list}
    extraData={query}
    keyExtractor={({ channelSid }) => channelSid}
    renderItem={({ item }) => <ChatInboxRow summary={item} query={query} />}
    ItemSeparatorComponent={Divider}
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
  />
);

type BannerProps = { queryType: QueryType; query: string; found?: number };

/** What the list shows. It counts only what was answered. */
function Banner({ queryType, query, found }: BannerProps) {
  // The store keeps the count for one connection query at a time. If it belongs to "an" while the
  // field already says "ann", this gives undefined rather than a number for the wrong text.
  const people = useSharedState(({ connections, me }) =>
    connections.connectionsQuery === query
      ? connections.userFilteredConnectionsCount[me.id ?? 0]
      : undefined,
  );
  // Either count can be undefined, and found is undefined too while connections are searched, so
  // the query type has to choose between them.
  const count = queryType === "messages" ? found : people;
  const all = queryType === "messages" ? strings.all_messages : strings.all_connections;
  // An unknown count leaves the banner blank, while 0 is a real answer. 1 takes strings.result; 0
  // and 2 both take strings.results.
  const results =
    count === undefined ? "" : `${count} ${count === 1 ? strings.result : strings.results}`;
  return (
    <View role="status" style={styles.banner}>
      <Caption color={colors.steel}>{query ? results : all}</Caption>
    </View>
  );
}

type EmptyProps = { isSearching: boolean; onWrite?: () => void };

function EmptyInbox({ isSearching, onWrite }: EmptyProps) {
  // Only the pro app uses this. A missing experiment counts as not allowed to start a chat and
  // picks the second subtitle.
  const canInitiate = useSharedState(({ me }) => me.experiments.ProChat?.chatInitiationEnabled);
  const forPros = canInitiate
    ? strings.no_ongoing_messages_subtitle_can_initialize
    : strings.no_ongoing_messages_subtitle_cannot_initialize;
  // The button needs both a handler and a closed search. Without the chat search experiment
  // onWrite is undefined, so the text stands alone.
  return (
    <EmptyState
      imageKey={isSearching ? "chatNoSearchResults" : "chatEmpty"}
      header={strings.no_ongoing_messages_title}
      subtext={isProApp ? forPros : strings.no_ongoing_messages_subtitle_default}
      buttonText={onWrite && !isSearching ? strings.new_message.toUpperCase() : undefined}
      onPressButton={onWrite}
    />
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, backgroundColor: colors.white },
  banner: {
    minHeight: 28,
    justifyContent: "center",
    paddingHorizontal: 16,
    backgroundColor: colors.porcelain,
  },
});
