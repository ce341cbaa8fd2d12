import { hearBackKey } from "./hearBackKey";

const handlers: (() => boolean)[] = [];
let stop: (() => void) | undefined;

/**
 * Calls back when the phone's back key is pressed, the latest handler first. A handler that returns
 * true keeps the press from the others. Returns an unsubscribe function.
 */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  if (!stop) hearBackKeyFirst();
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}

/** The phone asks first who came last. From now on these handlers come before all others. */
export function hearBackKeyFirst() {
  stop?.();
  stop = hearBackKey(() => handlers.findLast((handler) => handler()) !== undefined);
}
