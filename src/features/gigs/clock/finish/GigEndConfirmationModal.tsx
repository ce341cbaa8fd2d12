import type { ComponentProps } from "react";
import { strings } from "#/strings/tableA";
import { GigTimeModal } from "../GigTimeModal";

type Props = Pick<
  ComponentProps<typeof GigTimeModal>,
  "visible" | "gig" | "time" | "isLoading" | "onSubmit" | "onRequestClose"
>;

/** Asks a worker who finishes late when the gig really ended. */
export const GigEndConfirmationModal = (props: Props) => (
  <GigTimeModal
    {...props}
    headerTitle={strings.confirm_gig_end}
    actionButtonTitle={strings.next}
    shouldShowScheduledTimeTitle
  />
);
