import * as device from "./deviceStorage";
import type { StorageKey } from "./storageKeys";

let last: Promise<unknown> = Promise.resolve();

/**
 * Runs one operation after another. A read finds what was written before it, and nothing written
 * before a clear survives it. Failures are logged and give null.
 */
function enqueue<T>(operation: () => Promise<T>): Promise<T | null> {
  const run = last.then(operation).catch((failure: unknown) => {
    console.error("Device storage:", failure instanceof Error ? failure.message : failure);
    return null;
  });
  last = run;
  return run;
}

/** Texts that stay on the device. */
export const storage = {
  get: (key: StorageKey): Promise<string | null> => enqueue(() => device.read(key)),
  /** True once it is stored. */
  set: (key: StorageKey, value: string) =>
    enqueue(async () => {
      await device.write(key, value);
      return true;
    }),
  remove: (key: StorageKey) => enqueue(() => device.remove(key)),
  clear: () => enqueue(device.clear),
};
