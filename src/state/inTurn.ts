import { strings } from "#/strings/tableB";
import { type ApiResult, isSuccess, OUTLIVED, refusal } from "./api/call";
import { atMost } from "./atMost";
import { currentSession } from "./session";

/** What the next try has to know of each one that has no end yet, by what they are about. */
const sessions = new WeakMap<AbortSignal, Map<string, Promise<unknown>>>();

function triesIn(session: AbortSignal) {
  const known = sessions.get(session);
  if (known) return known;
  const tries = new Map<string, Promise<unknown>>();
  sessions.set(session, tries);
  return tries;
}

type Ended<Result, Trace> = {
  result: Result;
  /** What the next try has to know. Nothing after a refusal, since nothing was done. */
  trace?: Trace;
};

/** Ends when the last try at this has: for a question that comes before the next one. */
export const lastTryAt = (about: string) => triesIn(currentSession()).get(about);

/**
 * Lets one try at a time at the same thing, whichever screens they come from. A try is remembered until
 * its end is known. The next one waits for it and gets its trace. A session takes all of them along.
 */
export async function inTurn<Response, Payload, Trace>(
  about: string,
  attempt: (last: Trace | undefined) => Promise<Ended<ApiResult<Response, Payload>, Trace>>,
): Promise<ApiResult<Response, Payload>> {
  const session = currentSession();
  const outlived = { type: "", ...OUTLIVED };
  const tries = triesIn(session);
  const last = tries.get(about) as Promise<Trace | undefined> | undefined;

  async function takeTurn(): Promise<Ended<ApiResult<Response, Payload>, Trace>> {
    const trace = last && (await last);
    return session.aborted ? { result: outlived } : attempt(trace);
  }
  const ended = takeTurn();
  const trace = ended.then(
    (end) => end.trace,
    () => undefined,
  );
  tries.set(about, trace);

  let isInDoubt = false;
  try {
    const { result } = await ended;
    if (isSuccess(result)) return result;
    isInDoubt = result.isInDoubt === true;
    return session.aborted ? outlived : result;
  } finally {
    if (!isInDoubt && tries.get(about) === trace) tries.delete(about);
  }
}

const LAST_MAY_TAKE_MS = 30_000;

/**
 * Lets one act at a time read a record and write over it, whichever screens they come from. One that read it
 * too early would undo the last.
 */
export const actInTurn =
  <Args extends unknown[], Result>(record: string, act: (...args: Args) => Promise<Result>) =>
  async (...args: Args) => {
    const session = currentSession();
    const acts = triesIn(session);
    const key = `all of ${record}`;
    while (acts.has(key)) {
      const isOver = await atMost(LAST_MAY_TAKE_MS, Promise.allSettled([acts.get(key)]));
      if (session.aborted) return { type: "", ...OUTLIVED };
      if (!isOver) return refusal(strings.last_change_under_way);
    }
    const acting = act(...args).finally(() => acts.delete(key));
    acts.set(key, acting);
    return acting;
  };
