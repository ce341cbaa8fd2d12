/*
 * Moves through three steps in local state: the code field, the help for a worker who can't find
 * the contact, and the contact modal. The first two can end in `onPass`, the last can only close.
 * No step leads back to the field.
 */
import { useState } from "react";
import type { Shift } from "#/domain/records/shift";
import { canClockOut } from "#/domain/shifts/actions";
import { OnsiteContactModal } from "#/shared/shifts/OnsiteContactModal";
import type { CodeKind } from "./codeKind";
import { ShiftCodesDeferredModal } from "./ShiftCodesDeferredModal";
import { ShiftCodesEntryModal } from "./ShiftCodesEntryModal";

type Props = {
  gig: Shift;
  /** The worker has entered the code, or goes on without it. */
  onPass: () => void;
  onRequestClose: () => void;
};

/** What lies between a worker and a clock that needs a code. */
export function ShiftCodes({ gig, onPass, onRequestClose }: Props) {
  // Keeps the answer of the first render, so a gig record that changes while this is open can't
  // turn a start code into an end code.
  const [kind] = useState<CodeKind>(canClockOut(gig) ? "end" : "start");
  const [step, setStep] = useState<"code" | "help" | "contact">("code");
  switch (step) {
    case "code":
      return (
        <ShiftCodesEntryModal
          {...{ gig, kind, onPass, onRequestClose }}
          onCantFindContact={() => setStep("help")}
        />
      );
    case "help":
      return (
        <ShiftCodesDeferredModal
          {...{ kind, onRequestClose }}
          onMessageContact={() => setStep("contact")}
          onGoOnWithoutCode={onPass}
        />
      );
    case "contact":
      return <OnsiteContactModal gig={gig} onClose={onRequestClose} />;
  }
}
