const LASTS_MS = 10_000;

/** For a fact that seldom changes but is wanted hundreds of times for one list. */
export function remembered<Fact>(ask: () => Fact): () => Fact {
  let last: { fact: Fact; at: number } | undefined;
  return () => {
    const now = Date.now();
    if (!last || Math.abs(now - last.at) > LASTS_MS) last = { fact: ask(), at: now };
    return last.fact;
  };
}
