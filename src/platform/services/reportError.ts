import { tell } from "./tell";

/** For a fault that the user gets over, and that we have to hear of. */
export function reportError(reason: unknown) {
  console.error(reason);
  const { message, stack } = reason instanceof Error ? reason : new Error(String(reason));
  tell("bugsnag error", { message, stack });
}
