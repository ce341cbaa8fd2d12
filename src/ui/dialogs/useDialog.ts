import { useEffect, useRef, useState } from "react";
import { useIsOpen } from "../hooks/useIsOpen";
import { useScreenContext } from "../windows/Window";
import { currentReader, openDialog, openNext } from "./dialogs";
import type { DialogOptions } from "./options";

/**
 * The dialogs of a screen. They wait while another one is in front, and close when theirs goes. Whoever has
 * left before the answer came still hears the outcome, wherever they are, but is asked nothing more. What
 * matters at once, also on another tab, is for `openNext`.
 *
 *     const dialog = useDialog();
 *     dialog.show({ title: "Cancel this gig?", positiveText: "YES", onPressPositive: cancel });
 *
 * It shows one at a time: until the callback of a press has returned, another `show` does nothing. To
 * open a second dialog right from that callback, use a second `useDialog()`.
 */
export function useDialog() {
  const hide = useRef<(() => void) | null>(null);
  const { screen, inContext } = useScreenContext();
  const isOpen = useIsOpen();
  const [reader] = useState(currentReader);
  useEffect(() => () => hide.current?.(), []);

  function tellElsewhere(options: DialogOptions) {
    const isQuestion = options.positiveText && options.negativeText;
    if (!isQuestion && reader === currentReader()) openNext(options, { inContext });
  }

  return {
    show(options: DialogOptions) {
      if (!isOpen.current) return tellElsewhere(options);
      if (hide.current) return;
      const onClosed = () => {
        hide.current = null;
      };
      hide.current = openDialog(options, { screen, inContext, onClosed });
    },
    /** Closes the open dialog without an answer. */
    hide: () => hide.current?.(),
  };
}
