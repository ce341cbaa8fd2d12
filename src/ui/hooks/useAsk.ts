import { useMemo } from "react";
import { type ApiResult, isAnswer } from "#/state/api/call";
import { usePolling } from "./usePolling";

export type Question = () => Promise<ApiResult>;

/**
 * Use this for what a screen can do without for a while, such as a flag, a count or a dot. It asks until
 * each question is answered, also after a start without a connection. For what the screen is about there is
 * `useLoad`.
 *
 *     useAsk([() => dispatch(FeedActions.getFeedFollowers(feedSlug, name, feedId))], feedId);
 *
 * @param about Another subject is asked about anew.
 */
export function useAsk(questions: readonly Question[], about?: string | number) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another subject counts.
  const list = useMemo(() => ({ open: new Set(questions), isNew: true }), [about]);

  async function isSettled(ask: Question) {
    const result = await ask();
    list.open.delete(ask);
    // Others get their turn first.
    if (!isAnswer(result)) list.open.add(ask);
    return isAnswer(result);
  }

  async function ask() {
    if (list.isNew) {
      list.isNew = false;
      return Promise.all([...list.open].map(isSettled));
    }
    // Servers that are in trouble aren't asked for everything at once.
    for (const question of list.open) {
      if (!(await isSettled(question))) return;
    }
  }
  usePolling(ask, 10_000, about);
}
