/*
 * Wraps the callback in a promise, which resolves even when there was nothing to clear.
 */
import { Networking } from "react-native";

export function clearCookies(): Promise<void> {
  return new Promise((done) => Networking.clearCookies(() => done()));
}
