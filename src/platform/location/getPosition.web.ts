import { watchPosition } from "./watchPosition";

/** Where the simulated phone is. */
export async function getPosition(): Promise<{ lat: number; lng: number } | null> {
  let position: { lat: number; lng: number } | null = null;
  watchPosition((first) => {
    position ??= first;
  })();
  return position;
}
