/**
 * Comes once the phone has time to spare, and soon in any case. What nobody waits for must not hold up
 * the first screen.
 */
export const whenIdle = () =>
  new Promise<void>((done) => {
    if (typeof requestIdleCallback === "function") {
      requestIdleCallback(() => done(), { timeout: 2000 });
    } else {
      setTimeout(done);
    }
  });
