const REPEATS = 2;

let changes = 0;

/** Call it after each request that changes something, also a failed one: a lost answer hides a lot. */
export function countChange() {
  changes += 1;
}

/**
 * Sends a question. What changes before its answer is there may be missing in it, and would change
 * back on the screen. So the question is sent again, though not for ever: each list has to arrive.
 */
export async function askUntilCurrent<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (let repeats = 0; ; repeats += 1) {
    const before = changes;
    const answer = await ask();
    if (changes === before || repeats === REPEATS) return answer;
  }
}
