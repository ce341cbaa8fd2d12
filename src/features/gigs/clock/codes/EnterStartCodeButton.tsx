/*
 * Draws a button only while a required start code is missing and `canClockOut` accepts the gig.
 * The press opens no modal by itself: it dispatches the gig's id with the card to show.
 */
import type { ComponentProps } from "react";
import type { Shift } from "#/domain/records/shift";
import { canClockOut } from "#/domain/shifts/actions";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useShiftCodes } from "./useShiftCodes";

type Props = Omit<ComponentProps<typeof KelvoButton>, "children" | "onPress"> & { gig: Shift };

/** For a gig that is under way without its start code. The screen's `GigCards` ask for it. */
export function EnterStartCodeButton({ gig, ...button }: Props) {
  const dispatch = useAppDispatch();
  const { isStartCodeMissing } = useShiftCodes(gig);
  // Both hooks must stay above this return, because their order has to be the same on each render.
  if (!isStartCodeMissing || !canClockOut(gig)) return null;
  return (
    <KelvoButton
      {...button}
      onPress={() => dispatch(WorkerActions.setGigCard({ gigId: gig.id, card: "startCode" }))}
    >
      {strings.enter_start_code}
    </KelvoButton>
  );
}
