import { useEffect, useRef } from "react";
import { useScreenContext } from "../windows/Window";
import { openDialog } from "./dialogs";
import type { DialogOptions } from "./options";

/**
 * The dialogs of a screen. They wait while another one is in front, and close when theirs goes. What the
 * user must hear wherever they have gone on to is for `openNext`.
 *
 *     const dialog = useDialog();
 *     dialog.show({ title: "Cancel this gig?", positiveText: "YES", onPressPositive: cancel });
 *
 * It shows one at a time: until the callback of a press has returned, another `show` does nothing. To
 * open a second dialog right from that callback, use a second `useDialog()`.
 */
export function useDialog() {
  const hide = useRef<(() => void) | null>(null);
  const context = useScreenContext();
  useEffect(() => () => hide.current?.(), []);
  return {
    show(options: DialogOptions) {
      if (hide.current) return;
      const onClosed = () => {
        hide.current = null;
      };
      hide.current = openDialog(options, { ...context, onClosed });
    },
    /** Closes the open dialog without an answer. */
    hide: () => hide.current?.(),
  };
}
