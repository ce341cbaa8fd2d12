import { useEffect, useRef, useState } from "react";
import { type ApiResult, isAnswer, isSuccess } from "#/state/api/call";
import { describeFailure } from "#/state/api/exchange";
import { useIsOpen } from "./useIsOpen";
import { usePolling } from "./usePolling";

type Outcome = {
  question: unknown;
  error?: string;
  /** Asking again would bring nothing else. */
  isAnswered: boolean;
};

/**
 * Use this for everything that a screen reads from the servers. The answer itself is in the store.
 *
 *     const gigs = useLoad(() => dispatch(findGigs(locationId)), locationId);
 *     if (gigs.error) return <TryAgain {...gigs} />;
 *     if (gigs.isFirst) return activityIndicator("large");
 *
 * It asks when the screen opens and whenever the question changes. What is on screen stays there
 * during a refresh, and after one that failed. An answer to an earlier question doesn't count. As long as
 * none has come it asks again by itself, every minute and at each return to the app. So `load` only reads:
 * what makes or changes something is for `useAct`.
 */
export function useLoad(load: () => Promise<ApiResult>, question?: string | number | null) {
  const [outcome, setOutcome] = useState<Outcome | null>(null);
  const [isLoading, setIsLoading] = useState(true);
  const latest = useRef(0);
  const isOpen = useIsOpen();

  async function ask() {
    latest.current += 1;
    const turn = latest.current;
    const result = await load().catch((reason) => ({ type: "", ...describeFailure(reason) }));
    if (turn !== latest.current || !isOpen.current) return false;
    setIsLoading(false);
    const error = isSuccess(result) ? undefined : result.error;
    // A refresh that failed leaves what is there.
    setOutcome((last) => {
      const hasData = last !== null && last.question === question && last.error === undefined;
      return hasData && error !== undefined
        ? last
        : { question, error, isAnswered: isAnswer(result) };
    });
    return error === undefined;
  }

  function reload() {
    setIsLoading(true);
    return ask();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another question asks again.
  useEffect(() => {
    reload();
  }, [question]);

  const current = outcome?.question === question ? outcome : null;
  const asksAgain = current?.isAnswered === false;
  usePolling(() => {
    // Nobody waits for this one, and somebody may be typing into what stands there instead.
    if (asksAgain) return ask();
  });

  return {
    /** Nothing has come yet for this question. */
    isFirst: current === null,
    /** Under way, also for a refresh, but not when it asks again by itself. */
    isLoading,
    /** Why the first load failed. */
    error: current?.error,
    /** No answer has come yet, so it asks again by itself. */
    asksAgain,
    /** Tells whether the screen has the newest now. */
    reload,
  };
}
