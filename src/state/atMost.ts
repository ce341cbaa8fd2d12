/** How long people wait for an answer that the app can do without. */
export const ANSWER_MAY_TAKE_MS = 4_000;

/** The same for what they should know before they take a gig or give it back. */
export const WARNING_MAY_TAKE_MS = 15_000;

/** Waits for a promise, but no longer than this; then goes on with nothing. */
export async function atMost<Value>(milliseconds: number, promise: Promise<Value>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const enough = new Promise<undefined>((done) => {
    timer = setTimeout(() => done(undefined), milliseconds);
  });
  try {
    return await Promise.race([promise, enough]);
  } finally {
    clearTimeout(timer);
  }
}
