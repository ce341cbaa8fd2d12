/*
 * Leads from the press through the codes, if the gig requires them, to the clock, whose submit
 * goes to `useClockIn`. The step decides which modal is drawn, and null closes both. The hook
 * steers it through two callbacks, one that closes the question for the time and one that opens it
 * again.
 */
import { type ComponentProps, useState } from "react";
import { CLOCK_IN_LEAD_MINUTES } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { canClockIn } from "#/domain/shifts/actions";
import { at } from "#/domain/time/instant";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useDialog } from "#/ui/dialogs/useDialog";
import { ClockModal } from "../ClockModal";
import { ShiftCodes } from "../codes/ShiftCodes";
import { useShiftCodes } from "../codes/useShiftCodes";
import { TooLate } from "./NoStart";
import { useClockIn } from "./useClockIn";

type Props = Omit<ComponentProps<typeof KelvoButton>, "children" | "onPress"> & { gig: Shift };

/** Leads through all that it takes to start a gig. */
export function StartGigButton({ gig, ...button }: Props) {
  const [step, setStep] = useState<"codes" | "clock" | null>(null);
  const close = () => setStep(null);
  const codes = useShiftCodes(gig);
  const { isBusy, picked, clockIn } = useClockIn(gig, close, () => setStep("clock"));
  const dialog = useDialog();

  function press() {
    // Asked at the press and not while drawing, so the answer fits the present moment.
    if (canClockIn(gig)) return setStep(codes.areRequired ? "codes" : "clock");
    // Picks the explanation: for a gig that ends at 17:00, a press at 17:00 or later says that it
    // is over and offers help with the pay, while an earlier one names the lead time in minutes.
    const isOver = Date.now() >= at(gig.endsAt);
    dialog.show({
      title: isOver ? strings.gig_is_over : strings.gig_cant_start_title,
      subTitle: isOver ? undefined : strings.a_gig_can_only_be_started(CLOCK_IN_LEAD_MINUTES),
      customSubTitle: isOver ? <TooLate gig={gig} /> : undefined,
      negativeText: strings.ok,
    });
  }

  return (
    <>
      <KelvoButton {...button} isLoading={isBusy} onPress={press}>
        {strings.start_gig}
      </KelvoButton>
      {step === "codes" ? (
        <ShiftCodes gig={gig} onPass={() => setStep("clock")} onRequestClose={close} />
      ) : null}
      {step === "clock" ? (
        <ClockModal
          visible
          gig={gig}
          time={picked}
          isLoading={isBusy}
          onSubmit={clockIn}
          onRequestClose={close}
        />
      ) : null}
    </>
  );
}
