import { type PropsWithChildren, useEffect, useRef, useSyncExternalStore } from "react";
import { Blurrable } from "#/platform/Blurrable";
import { onBackKey } from "#/platform/backKey";
import { Inert } from "#/platform/Inert";
import { SlidingWindow } from "./SlidingWindow";
import { getWindows, type OpenWindow, onWindows, removeWindow } from "./windows";

/** Draws the app, and above it all open windows. Only what lies on top can be used. */
export function WindowLayer({ children }: PropsWithChildren) {
  const windows = [...useSyncExternalStore(onWindows, getWindows)];
  const top = windows.findLast(([, { isOpen }]) => isOpen);
  useBackKey(top?.[1]);
  return (
    <>
      <Inert isInert={top !== undefined}>
        <Blurrable isBlurred={windows.some(([, { isOpen, blurs }]) => isOpen && blurs)}>
          {children}
        </Blurrable>
      </Inert>
      {windows.map(([key, window]) => (
        <Inert key={key} isInert={key !== top?.[0]}>
          <SlidingWindow window={window} onGone={() => removeWindow(key)} />
        </Inert>
      ))}
    </>
  );
}

/** Subscribed anew for each window, so that it comes before the back key of the screens. */
function useBackKey(top: OpenWindow | undefined) {
  const close = useRef(top?.onRequestClose);
  close.current = top?.onRequestClose;
  const isAnyOpen = top !== undefined;
  useEffect(() => {
    if (!isAnyOpen) return;
    return onBackKey(() => {
      close.current?.();
      return true;
    });
  }, [isAnyOpen]);
}
