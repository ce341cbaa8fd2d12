/*
 * Shows a toast that opens and closes and three instruction notices that stay in place. A shared
 * counter, printed in the caption of the second sample, shows that their buttons respond.
 */
import { useState } from "react";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { CommonToast } from "#/ui/notices/CommonToast";
import { InstructionToastView } from "#/ui/notices/InstructionToastView";
import { Sample, Samples } from "./Samples";

export function NoticesPage() {
  // The toast and the SHOW button take turns in the same place. Closing unmounts the toast, so the
  // next SHOW mounts a new one.
  const [isOpen, setIsOpen] = useState(false);
  const [presses, setPresses] = useState(0);
  // UNDO adds one here but leaves isOpen alone; only onClose clears it. Closing the last notice
  // also just counts, so it stays on the page.
  const press = () => setPresses(presses + 1);
  return (
    <Samples>
      <Sample name="CommonToast">
        {isOpen ? (
          <CommonToast
            check
            title="You have been added to the waitlist"
            actionTitle="UNDO"
            onNext={press}
            onClose={() => setIsOpen(false)}
          />
        ) : (
          <KelvoButton onPress={() => setIsOpen(true)}>SHOW</KelvoButton>
        )}
      </Sample>
      <Sample
        name={`InstructionToastView: with both pictures, and without one (${presses} presses)`}
      >
        <InstructionToastView
          picture="documents"
          text="To accept a gig, please sign the required documents."
          buttonText="Sign Documents"
          onPress={press}
        />
        <InstructionToastView
          picture="tools"
          text="Independent contractors are required to have their own tools."
          color="#F59C2C"
          onPress={press}
        />
        <InstructionToastView
          text="Please verify your bank account."
          buttonText="Verify"
          onPress={press}
          onClose={press}
        />
      </Sample>
    </Samples>
  );
}
