import { onDevice } from "../simulator.web";
import type { Position } from "./watchPosition";

/** The sandbox's page moves the phone. It begins in the middle of San Francisco. */
export function watchPosition(listener: (position: Position) => void): () => void {
  const tell = ({ lat, lng }: { lat: number; lng: number }) =>
    listener({ lat, lng, timestamp: Date.now() });
  tell({ lat: 37.7749, lng: -122.4194 });
  return onDevice("position", tell);
}
