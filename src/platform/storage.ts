import * as device from "./deviceStorage";
import type { StorageKey } from "./storageKeys";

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

/** Texts kept on the device, each under its key. */
export const storage = {
  get: (key: StorageKey): Promise<string | null> => inTurn(() => device.read(key)),
  set: (key: StorageKey, value: string) => inTurn(() => device.write(key, value)),
  remove: (key: StorageKey) => inTurn(() => device.remove(key)),
  clear: () => inTurn(device.clear),
};
