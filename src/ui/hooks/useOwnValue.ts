import { useState } from "react";

/** For a widget that keeps its value by itself. It starts anew whenever the owner passes another. */
export function useOwnValue<T>(passed: T) {
  const [value, setValue] = useState(passed);
  const [startedFrom, setStartedFrom] = useState(passed);
  if (passed !== startedFrom) {
    setStartedFrom(passed);
    setValue(passed);
  }
  return [value, setValue] as const;
}
