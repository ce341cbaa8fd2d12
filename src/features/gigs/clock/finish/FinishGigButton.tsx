import { type ComponentProps, useState } from "react";
import type { Shift } from "#/domain/records/shift";
import {
  shouldContinueToClockOutContactModal,
  shouldShowGigEndConfirmationModal,
} from "#/domain/shifts/actions";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { tellFailure } from "#/ui/dialogs/notify";
import { type Contact, thisMinute, useGigDeeds } from "../../deeds/useGigDeeds";
import { ClockModal } from "../ClockModal";
import { ShiftCodes } from "../codes/ShiftCodes";
import { useShiftCodes } from "../codes/useShiftCodes";
import { ClockOutContactModal } from "./ClockOutContactModal";
import { GigEndConfirmationModal } from "./GigEndConfirmationModal";

type Props = Omit<ComponentProps<typeof KelvoButton>, "children" | "onPress"> & { gig: Shift };

type Step =
  | { name: "codes" }
  | {
      name: "clock" | "gigEnd" | "contact";
      /** The end: the minute of the press, until the worker picks another one. */
      time: string;
      timeDidChange: boolean;
      contact?: Contact | null;
    };

/** Leads through all that it takes to finish a gig. What was entered stays until it is logged. */
export function FinishGigButton({ gig, ...button }: Props) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step | null>(null);
  const codes = useShiftCodes(gig);
  const deeds = useGigDeeds(gig);
  const isLoading = deeds.busy === "clockOut";
  const modal = { visible: true, gig, isLoading, onRequestClose: () => setStep(null) };

  const askForTime = () =>
    setStep({
      name: shouldShowGigEndConfirmationModal(gig) ? "gigEnd" : "clock",
      time: thisMinute(),
      timeDidChange: false,
    });

  async function clockOut(time: string, timeDidChange: boolean, contact?: Contact) {
    const outcome = await deeds.clockOut(time, timeDidChange, contact);
    if (outcome && isSuccess(outcome)) {
      setStep(null);
      dispatch(WorkerActions.setGigCard({ gigId: gig.id, card: "finished" }));
      dispatch(WorkerActions.getGig(gig.id));
    } else if (outcome) {
      tellFailure(outcome);
    }
  }

  function renderStep() {
    switch (step?.name) {
      case "codes":
        return <ShiftCodes {...modal} onPass={askForTime} />;
      case "clock":
        return <ClockModal {...modal} time={step.time} onSubmit={clockOut} />;
      case "gigEnd":
        return (
          <GigEndConfirmationModal
            {...modal}
            time={step.time}
            onSubmit={(time, isPicked) => {
              const timeDidChange = step.timeDidChange || isPicked;
              return shouldContinueToClockOutContactModal(gig, time)
                ? setStep({ ...step, name: "contact", time, timeDidChange })
                : clockOut(time, timeDidChange);
            }}
          />
        );
      case "contact":
        return (
          <ClockOutContactModal
            {...modal}
            time={step.time}
            initialContact={step.contact}
            onSelectEdit={(contact) => setStep({ ...step, name: "gigEnd", contact })}
            onSubmit={(contact) => clockOut(step.time, step.timeDidChange, contact)}
          />
        );
    }
  }

  return (
    <>
      <KelvoButton
        {...button}
        isLoading={isLoading}
        onPress={codes.areRequired ? () => setStep({ name: "codes" }) : askForTime}
      >
        {strings.finish_gig}
      </KelvoButton>
      {renderStep()}
    </>
  );
}
