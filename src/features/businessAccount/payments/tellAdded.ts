import { openNext } from "#/ui/dialogs/dialogs";

/** However the dialog is closed, the screen goes on: the method is there. */
export const tellAdded = (goOn: () => void) =>
  openNext(
    {
      title: "Confirmed",
      subTitle: "Payment method successfully added!",
      negativeText: "CLOSE",
    },
    { onClosed: goOn },
  );
