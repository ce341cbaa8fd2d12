import { useEffect, useState } from "react";

/** What stands in a field once the user pauses, so that not every letter sends a request. */
export function useSettled(typed: string, pause: number) {
  const [settled, setSettled] = useState(typed);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(typed), pause);
    return () => clearTimeout(timer);
  }, [typed, pause]);
  return settled;
}
