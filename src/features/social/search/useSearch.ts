/*
 * Runs a paged member search whose results live in the redux store, while the submitted words stay
 * in local state. `search` trims and stores the words, and `refresh` then asks from offset 0 and
 * reports a success to analytics. `find` asks for any offset with the words that were submitted,
 * and `standing` tells `usePages` how far the list in the store has got.
 */
import { useState } from "react";
import { useStore } from "react-redux";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { UserActions, type UserState } from "#/state/social/profiles";
import { useLoad } from "#/ui/hooks/useLoad";
import { usePages } from "#/ui/hooks/usePages";

const PAGE = 10;

/** What the user has searched for last. It stays while other words are typed. */
type Asked = { name: string; business: string; turn: number };

/** Finds members, page by page. Nothing is sought while somebody types. */
export function useSearch() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<{ user: UserState }>();
  const [asked, setAsked] = useState<Asked | null>(null);
  const members = useSharedState(({ user }) => user.connectionUsers);
  const count = useSharedState(({ user }) => user.connectionUsersTotalCount);
  const hasMore = useSharedState(({ user }) => user.showMoreConnectionUsers);

  const find = (offset: number) =>
    dispatch(UserActions.searchUsers(asked?.name ?? "", asked?.business ?? "", PAGE, offset));

  const { refresh, ...pages } = usePages({
    async refresh() {
      if (!asked) return nothingToAsk;
      const result = await find(0);
      if (isSuccess(result)) {
        const { count, data } = result.response;
        connectionsAnalytics.analyticsTrack.connectionsSearchResultRecorded(
          asked.business,
          count ?? 0,
          (data ?? []).map(({ id }) => id),
        );
      }
      return result;
    },
    find,
    // Reads the store when it is called, since `members` is only as fresh as the last render. With
    // 20 people held and more to come it gives count 20, offset 20 and isComplete false.
    standing() {
      const { showMoreConnectionUsers, connectionUsers } = getState().user;
      const { length } = connectionUsers;
      return { count: length, offset: length, isComplete: !showMoreConnectionUsers };
    },
  });
  // `turn` goes from 1 to 2 even when the same words are sent twice, so a repeated search still
  // changes this value.
  const { isFirst, isLoading, error, reload } = useLoad(refresh, asked?.turn);

  return {
    search: (name: string, business: string) =>
      setAsked((last) => ({
        name: name.trim(),
        business: business.trim(),
        turn: (last?.turn ?? 0) + 1,
      })),
    hasAsked: asked !== null,
    isSearching: asked !== null && (isFirst || isLoading),
    error,
    reload,
    /** What an earlier visit found is still in the store. */
    found: asked ? { members, count, hasMore } : { members: [], count: 0, hasMore: false },
    ...pages,
  };
}
