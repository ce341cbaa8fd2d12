// The client needs it to number its messages.
import "react-native-get-random-values";
import { getSessionId } from "@amplitude/analytics-react-native";
import { createClient, type JsonMap, type SegmentEvent } from "@segment/analytics-react-native";
import type { Facts, Service } from "./messages";

/** The client sends in batches. */
export function startSegment(writeKey: string): Service {
  const client = createClient({ writeKey, trackAppLifecycleEvents: false });

  // What it is told before it runs would lose all that `beside` adds. And each message waits for the
  // last one, or the traits of a user who just signed out could pass to the next.
  let last = new Promise<void>((done) => {
    client.running.onChange((isRunning) => isRunning && done());
  });
  function send(message: () => Promise<void>) {
    last = last.then(message).catch(console.error);
  }

  return {
    "segment alias": ({ userId, ...message }) =>
      send(() => client.alias(userId, beside({ userId, ...message }))),
    "segment identify": ({ cleanedTraits, ...message }) =>
      send(() => client.identify(message.userId, cleanedTraits as JsonMap, beside(message))),
    "segment track": ({ event, properties, ...message }) =>
      send(() => client.track(event, properties as JsonMap, beside(inSession(message)))),
    "segment screen": ({ name, properties, ...message }) =>
      send(() => client.screen(name, properties as JsonMap, beside(inSession(message)))),
    "segment reset": () => send(() => client.reset()),
  };
}

/** The sessions are counted by Amplitude. */
const inSession = (message: Facts): Facts => ({ ...message, KelvoSessionId: getSessionId() });

/** Sends this beside the properties. Without a `userId` a message is about nobody. */
const beside =
  ({ context, ...message }: Facts) =>
  (event: SegmentEvent) =>
    ({
      ...event,
      userId: undefined,
      ...message,
      context: { ...event.context, ...(context as object) },
    }) as SegmentEvent;
