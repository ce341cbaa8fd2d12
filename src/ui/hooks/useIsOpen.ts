import { useLayoutEffect, useRef } from "react";

/** For late answers: whether the screen that asked is still there. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useLayoutEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
