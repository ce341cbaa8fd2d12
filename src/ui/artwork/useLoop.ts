/*
 * Gives a component one animated value that loops while it's mounted and `isRunning` holds.
 */
import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { useNativeDriver } from "#/platform/views/nativeDriver";

/** Runs from 0 to 1 in `duration` milliseconds, over and over. */
export function useLoop(duration: number, isRunning = true) {
  // Kept in state so that renders share one value; a new one each time would cut the views off
  // from the running loop.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRunning) return;
    const loop = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration, useNativeDriver }),
    );
    loop.start();
    // Stops the old loop before a change of `duration` or `isRunning` takes effect, and on
    // unmounting.
    return () => loop.stop();
  }, [progress, duration, isRunning]);
  return progress;
}
