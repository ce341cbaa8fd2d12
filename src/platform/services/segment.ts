import { createClient, type JsonMap } from "@segment/analytics-react-native";
import type { Service } from "./messages";

/** The client adds its own envelope and sends in batches. */
export function startSegment(writeKey: string): Service {
  const client = createClient({ writeKey, trackAppLifecycleEvents: false });
  return {
    "segment alias": ({ userId }) => client.alias(userId),
    "segment identify": ({ userId, ...message }) => client.identify(userId, message as JsonMap),
    "segment track": ({ event, ...message }) => client.track(event, message as JsonMap),
    "segment screen": ({ name, ...message }) => client.screen(name, message as JsonMap),
  };
}
