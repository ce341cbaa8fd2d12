import {
  Accuracy,
  getCurrentPositionAsync,
  type LocationObject,
  watchPositionAsync,
} from "expo-location";
import type { Point } from "./point";

export type Position = Point & {
  accuracy?: number | null;
  altitude?: number | null;
  heading?: number | null;
  speed?: number | null;
  /** In milliseconds since 1970. */
  timestamp: number;
};

const read = ({ coords, timestamp }: LocationObject): Position => ({
  accuracy: coords.accuracy,
  altitude: coords.altitude,
  heading: coords.heading,
  lng: coords.longitude,
  lat: coords.latitude,
  speed: coords.speed,
  timestamp,
});

/** Calls back with each position of the phone. Returns a function that ends it. */
export function watchPosition(listener: (position: Position) => void): () => void {
  let isOver = false;
  const tell = (position: LocationObject) => {
    if (!isOver) listener(read(position));
  };
  getCurrentPositionAsync({ accuracy: Accuracy.High }).then(tell, () => {});
  // In meters, as Androids have it. An iPhone would tell of each step.
  const watch = watchPositionAsync({ distanceInterval: 100 }, tell);
  watch.catch(() => {});
  return () => {
    isOver = true;
    watch.then((subscription) => subscription.remove()).catch(() => {});
  };
}
