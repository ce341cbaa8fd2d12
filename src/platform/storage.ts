import * as device from "./deviceStorage";

let last: Promise<unknown> = Promise.resolve();

/**
 * One operation after another, in the order they were asked for: whoever reads after a write finds
 * it, and nothing written before a clearing outlives it. No failure reaches the caller.
 */
function inTurn<T>(operation: () => Promise<T>): Promise<T | null> {
  const run = last.then(operation).catch((failure: unknown) => {
    console.error("Device storage:", failure instanceof Error ? failure.message : failure);
    return null;
  });
  last = run;
  return run;
}

/** Texts kept on the device under a key. "token" and "signDocsAttributes" are encrypted at rest. */
export const storage = {
  get: (key: string): Promise<string | null> => inTurn(() => device.read(key)),
  set: (key: string, value: string) => inTurn(() => device.write(key, value)),
  remove: (key: string) => inTurn(() => device.remove(key)),
  clear: () => inTurn(device.clear),
};
