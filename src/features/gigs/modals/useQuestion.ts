import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useDialog } from "#/ui/dialogs/useDialog";

/**
 * `useDialog` for questions about a gig. A push can open another gig above this one: then the dialog
 * closes, so that nobody answers it for the wrong gig.
 */
export function useQuestion() {
  const dialog = useDialog();
  const isInFront = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is always the same dialog.
  useEffect(() => {
    if (!isInFront) dialog.hide();
  }, [isInFront]);
  return dialog;
}
