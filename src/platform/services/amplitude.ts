/*
 * Starts Amplitude with its key and returns the handlers that pass messages on to its SDK.
 */
import { Identify, identify, init, setUserId, track } from "@amplitude/analytics-react-native";
import type { Service } from "./messages";

export function startAmplitude(apiKey: string): Service {
  init(apiKey);
  return {
    "amplitude identify"({ userId, properties }) {
      setUserId(userId ?? undefined);
      const changes = new Identify();
      // The properties are gathered in one `Identify`, so they go out as a single change.
      for (const [name, value] of Object.entries(properties)) changes.set(name, value as string);
      identify(changes);
    },
    "amplitude track": ({ event, properties }) => track(event, properties),
  };
}
