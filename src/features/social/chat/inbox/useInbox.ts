/*
 * Feeds the chat inbox: useInbox loads the conversations and asks for the profiles of the
 * partners, and useChatSearch finds conversations by text. Both read the same channels from the
 * store, so a search result is the stored channel itself and follows its changes.
 */
import { useMemo } from "react";
import { listConversations } from "#/domain/chat/channels";
import { nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ChatSharedActions } from "#/state/social/chat/actions";
import { loadInbox } from "#/state/social/chat/conversation";
import { useLoad } from "#/ui/hooks/useLoad";
import { useSettled } from "#/ui/hooks/useSettled";
import { useProfiles } from "../useProfiles";

/** All conversations. */
export function useInbox() {
  const dispatch = useAppDispatch();
  const channels = useSharedState(({ chat }) => chat.channels);
  const myId = useSharedState(({ me }) => String(me.id));
  const partners = Object.values(channels).map(({ receiverId }) => receiverId);
  // The user's own id joins only if there are partners, so an empty inbox asks for no profiles.
  useProfiles(partners.length > 0 ? [...partners, myId] : partners);
  return {
    load: useLoad(() => dispatch(loadInbox())),
    conversations: useMemo(() => listConversations(channels), [channels]),
  };
}

const TYPING_PAUSES_MS = 500;

/** The conversations with partners who are called like this. Absent until the servers have answered. */
export function useChatSearch(query: string) {
  const dispatch = useAppDispatch();
  // The request waits for the typing to pause, but the answer below is looked up by the current
  // text, so a text that was answered before shows its results at once.
  const settled = useSettled(query, TYPING_PAUSES_MS);
  const search = useLoad(
    async () => (settled ? dispatch(ChatSharedActions.getFilteredChannels(settled)) : nothingToAsk),
    settled,
  );
  const answer = useSharedState(({ chatShared }) => chatShared.filteredChannels[query]);
  const channels = useSharedState(({ chat }) => chat.channels);
  // The answer only names channels. One that the store doesn't hold is dropped, and without an
  // answer found stays undefined, not empty.
  const found = useMemo(
    () => answer?.flatMap(({ channelSid }) => channels[channelSid] ?? []),
    [answer, channels],
  );
  // A failure counts only for the text that it was asked with. If "an" failed and the field now
  // says "ann", no error is given while the new text settles.
  return { found, error: settled === query ? search.error : undefined, reload: search.reload };
}
