import type { ReactNode } from "react";
import { modalDialogType } from "#/domain/constants/shifts";
import { putWindow, removeWindow } from "../windows/windows";
import { DialogLayout } from "./DialogLayout";
import { OptionsDialogLayout } from "./OptionsDialogLayout";
import type { DialogOptions } from "./options";
import { StrikeDialogLayout } from "./StrikeDialogLayout";

/** How to close each of them without an answer. */
const open = new Map<string, () => void>();
const waiting: [options: DialogOptions, handling?: Handling][] = [];
let count = 0;

type Handling = {
  /** Provides what the views in the options read. */
  inContext?: (dialog: ReactNode) => ReactNode;
  /** After the dialog has closed and its callback has run. */
  onClosed?: () => void;
};

/** Returns a function that closes the dialog without an answer. */
export function openDialog(options: DialogOptions, { inContext, onClosed }: Handling = {}) {
  count += 1;
  const key = `dialog ${count}`;
  open.set(key, () => close());

  // A second quick press must not answer twice.
  function close(answer?: () => void) {
    if (!open.delete(key)) return;
    removeWindow(key);
    answer?.();
    onClosed?.();
    setTimeout(openWaiting);
  }

  const dialog = draw(options, close);
  putWindow(key, {
    onRequestClose: () => close(),
    slides: false,
    isOpen: true,
    content: inContext?.(dialog) ?? dialog,
  });
  return () => close();
}

function draw(options: DialogOptions, close: (answer?: () => void) => void) {
  const onPressNegative = () => close(options.onPressNegative);
  if (options.dialogType === modalDialogType.OPTIONS_DIALOG) {
    const { onPressPositive } = options;
    return (
      <OptionsDialogLayout
        {...options}
        onPressPositive={(...reason) => close(() => onPressPositive?.(...reason))}
        onPressNegative={onPressNegative}
      />
    );
  }
  const answers = { onPressPositive: () => close(options.onPressPositive), onPressNegative };
  return options.dialogType === modalDialogType.CANCELLATION_WARNING ? (
    <StrikeDialogLayout {...options} {...answers} />
  ) : (
    <DialogLayout {...options} {...answers} />
  );
}

/** Opens a dialog as soon as no other is open. */
export function openNext(options: DialogOptions, handling?: Handling) {
  waiting.push([options, handling]);
  openWaiting();
}

/** After a sign-out the next person on this phone must not read what the last one was told. */
export function closeDialogs() {
  waiting.length = 0;
  for (const close of [...open.values()]) close();
}

function openWaiting() {
  const next = open.size === 0 && waiting.shift();
  if (next) openDialog(...next);
}
