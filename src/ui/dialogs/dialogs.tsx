import type { ReactNode } from "react";
import { modalDialogType } from "#/domain/constants/shifts";
import { onFront } from "#/navigation/navigation";
import { getWindows, isHere, type OpenWindow, putWindow, removeWindow } from "../windows/windows";
import { DialogLayout } from "./DialogLayout";
import { OptionsDialogLayout } from "./OptionsDialogLayout";
import type { DialogOptions } from "./options";
import { StrikeDialogLayout } from "./StrikeDialogLayout";

/** How to close each of them without an answer. */
const open = new Map<string, () => void>();
const waiting: [options: DialogOptions, handling?: Handling][] = [];
let count = 0;

type Handling = Pick<OpenWindow, "screen"> & {
  /** Provides what the views in the options read. */
  inContext?: (dialog: ReactNode) => ReactNode;
  /** After the dialog has closed and its callback has run. */
  onClosed?: () => void;
};

/** Returns a function that closes the dialog without an answer. */
export function openDialog(options: DialogOptions, { screen, inContext, onClosed }: Handling = {}) {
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
    onRequestClose: () => close(options.onBack),
    slides: false,
    isOpen: true,
    content: inContext?.(dialog) ?? dialog,
    screen,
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

/** Opens a dialog as soon as no other is shown. It lies above all screens. */
export function openNext(options: DialogOptions, handling?: Handling) {
  waiting.push([options, handling]);
  openWaiting();
}

let reader = 0;

/** Whoever uses the app until the next sign-out. */
export const currentReader = () => reader;

/** After a sign-out the next person on this phone must not read what the last one was told. */
export function closeDialogs() {
  reader += 1;
  const dropped = waiting.splice(0);
  for (const close of [...open.values()]) close();
  for (const [, handling] of dropped) handling?.onClosed?.();
}

function openWaiting() {
  const shown = [...open.keys()].some((key) => {
    const dialog = getWindows().get(key);
    return dialog && isHere(dialog);
  });
  const next = shown ? undefined : waiting.shift();
  if (next) openDialog(...next);
}

// The open one may belong to a screen that somebody has just left.
onFront(openWaiting);
