import { hearBackKey } from "./hearBackKey";

const handlers: (() => boolean)[] = [];

/**
 * Calls back when the phone's back key is pressed, the latest handler first. A handler that returns
 * true keeps the press from the others. Returns an unsubscribe function.
 */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}

/** Begins to listen for them. `otherwise` gets the presses that none of them takes. */
export const takeBackKey = (otherwise: () => boolean): (() => void) =>
  hearBackKey(() => handlers.findLast((handler) => handler()) !== undefined || otherwise());
