/*
 * Gives the groups that a member can post to and remembers which one was chosen. The list, the
 * next offset and whether the list is complete are read from the feed state, while the pages asked
 * for here are looked at only to decide whether to go on.
 */
import { useState } from "react";
import { GROUP_FETCH_LIMIT } from "#/domain/constants/feed";
import type { FeedGroup, FeedId } from "#/domain/records/feed";
import { rowsOf } from "#/state/answers";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { FeedState } from "#/state/social/feed/FeedState";
import { FeedActions } from "#/state/social/feed/feed";
import { getMyGroups } from "#/state/social/feed/selectors";
import { useLoad } from "#/ui/hooks/useLoad";

/**
 * A group where this field is missing is left out too, since only a plain `false` counts.
 */
const mayPostTo = ({ followerRestrictActivity }: FeedGroup) => followerRestrictActivity === false;

/** Known only once the whole list is. */
export const hasNoGroup = (feed: FeedState) =>
  feed.allMyGroupsFetched && !getMyGroups(feed).some(mayPostTo);

/** The groups that the member can post to, and the one they chose. */
export function useGroups(startsWith?: FeedId) {
  const dispatch = useAppDispatch();
  const groups = useWorkerState(({ feed }) => getMyGroups(feed)).filter(mayPostTo);
  const offset = useWorkerState(({ feed }) => feed.myGroupsOffset);
  const isAll = useWorkerState(({ feed }) => feed.allMyGroupsFetched);
  // Only the id is kept. The group is looked up anew in each render, so it is undefined until its
  // page has been loaded.
  const [chosen, setChosen] = useState(startsWith);

  /** Goes on until there is a group to post to. */
  async function findOne(): Promise<ApiResult> {
    if (groups.length > 0 || isAll) return nothingToAsk;
    // `offset` stays as it was when this function was made, so the loop counts on by itself: with
    // a limit of 10 and an offset of 20 it asks from 20, 30, 40.
    for (let from = offset; ; from += GROUP_FETCH_LIMIT) {
      const page = await dispatch(FeedActions.getMyGroups(GROUP_FETCH_LIMIT, from));
      if (!isSuccess(page)) return page;
      const rows = rowsOf(page.response);
      // A page that isn't full is the last one, so the search ends there even when it found
      // nothing.
      if (rows.length < GROUP_FETCH_LIMIT || rows.some(mayPostTo)) return page;
    }
  }

  return {
    groups,
    isAll,
    load: useLoad(findOne),
    loadMore: () => dispatch(FeedActions.getMyGroups(GROUP_FETCH_LIMIT, offset)),
    /** Nothing where the member can't post. */
    chosen: groups.find(({ feedId }) => feedId === chosen),
    choose: ({ feedId }: FeedGroup) => setChosen(feedId),
  };
}
