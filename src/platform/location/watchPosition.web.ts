/*
 * Reports the simulated phone's present position once, then each move. The flag also silences a
 * first answer that arrives only after the watch has ended.
 */
import { getLocation, onDevice } from "../simulator/simulator.web";
import type { Point } from "./point";
import type { Position } from "./watchPosition";

/** The sandbox's page moves the phone. */
export function watchPosition(listener: (position: Position) => void): () => void {
  let isOver = false;
  const tell = ({ lat, lng }: Point) => {
    if (!isOver) listener({ lat, lng, timestamp: Date.now() });
  };
  getLocation().then(tell);
  const stop = onDevice("position", tell);
  return () => {
    isOver = true;
    stop();
  };
}
