/*
 * Dresses GigTimeModal for starting or finishing a gig and passes the time, the loading state and
 * the handlers through unchanged.
 */
import type { ComponentProps } from "react";
import { canClockOut } from "#/domain/shifts/actions";
import { strings } from "#/strings/tableA";
import { GigTimeModal } from "./GigTimeModal";
import { PlainHeader } from "./PlainHeader";

type Props = Pick<
  ComponentProps<typeof GigTimeModal>,
  "visible" | "gig" | "time" | "isLoading" | "onSubmit"
> & { onRequestClose: () => void };

/** The last step before a gig starts or ends. */
export function ClockModal({ gig, ...modal }: Props) {
  // The gig itself decides: if it can be clocked out, the texts are for finishing, and in every
  // other case for starting.
  const [title, actionButtonTitle] = canClockOut(gig)
    ? [strings.clock_out_title, strings.finish_gig]
    : [strings.clock_in_title, strings.start_gig];
  return (
    <GigTimeModal
      {...modal}
      gig={gig}
      headerTitle={title}
      header={<PlainHeader title={title} onClose={modal.onRequestClose} />}
      actionButtonTitle={actionButtonTitle}
    />
  );
}
