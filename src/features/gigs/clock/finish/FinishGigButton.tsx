/*
 * Runs the end of a gig as a chain of steps: codes where they are required, a question for the
 * time, and a contact if the chosen end calls for one. The open step holds the answers in `told`,
 * and `clockOut` sends them as soon as no further question is needed. A failure leaves the step
 * open for another try. A success closes it, asks for the finished card and fetches the gig again.
 */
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
import { type Contact, useGigDeeds } from "../../deeds/useGigDeeds";
import { ClockModal } from "../ClockModal";
import { ShiftCodes } from "../codes/ShiftCodes";
import { useShiftCodes } from "../codes/useShiftCodes";
import { ClockOutContactModal } from "./ClockOutContactModal";
import { GigEndConfirmationModal } from "./GigEndConfirmationModal";

type Props = Omit<ComponentProps<typeof KelvoButton>, "children" | "onPress"> & { gig: Shift };

/**
 * The answers so far. `timeDidChange` says that the worker picked the time instead of accepting
 * the one offered, and `contact` is carried along when they go back from the contact to the time.
 */
type Told = { time: string; timeDidChange: boolean; contact?: Contact | null };

type Step =
  | { name: "codes" }
  /** Until the worker has told the end, the question follows the clock: they may work on. */
  | { name: "clock" | "gigEnd"; told?: Told }
  | { name: "contact"; told: Told };

/** Leads through all that it takes to finish a gig. What was entered stays until it is logged. */
export function FinishGigButton({ gig, ...button }: Props) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step | null>(null);
  const codes = useShiftCodes(gig);
  const deeds = useGigDeeds(gig);
  const isLoading = deeds.busy === "clockOut";
  // Shared by the modals of all steps. The answers live inside the step, so closing it discards
  // them too.
  const modal = { visible: true, gig, isLoading, onRequestClose: () => setStep(null) };

  // Runs on the press or after the codes, so the choice between the two questions fits that moment
  // and not the last render.
  const askForTime = () =>
    setStep({ name: shouldShowGigEndConfirmationModal(gig) ? "gigEnd" : "clock" });

  async function clockOut(told: Told, contact?: Contact) {
    // For another try.
    setStep((open) => open && { ...open, told });
    // Without an outcome neither branch below runs, and the step stays open.
    const outcome = await deeds.clockOut(told.time, told.timeDidChange, contact);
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
        return (
          <ClockModal
            {...modal}
            time={step.told?.time}
            onSubmit={(time, timeDidChange) => {
              // A changed time goes along to the next question. An unchanged one is left out
              // there, so that question follows the clock too instead of freezing at this minute.
              const told = { time, timeDidChange };
              // The question may have lain there until the end was that late.
              return shouldContinueToClockOutContactModal(gig, time)
                ? setStep({ name: "gigEnd", told: timeDidChange ? told : undefined })
                : clockOut(told);
            }}
          />
        );
      case "gigEnd":
        return (
          <GigEndConfirmationModal
            {...modal}
            time={step.told?.time}
            onSubmit={(time, isPicked) => {
              // A change sticks: if the time was picked in an earlier step and is submitted here
              // untouched, true || false still gives true.
              const timeDidChange = step.told?.timeDidChange || isPicked;
              // The old answers are spread first, so the new time replaces the old one while a
              // contact chosen earlier is kept.
              const told = { ...step.told, time, timeDidChange };
              // Decided anew for this time, so a worker who came back to edit the end may get past
              // the contact step.
              return shouldContinueToClockOutContactModal(gig, time)
                ? setStep({ name: "contact", told })
                : clockOut(told);
            }}
          />
        );
      case "contact":
        return (
          <ClockOutContactModal
            {...modal}
            time={step.told.time}
            initialContact={step.told.contact}
            onSelectEdit={(contact) => setStep({ name: "gigEnd", told: { ...step.told, contact } })}
            onSubmit={(contact) => clockOut(step.told, contact)}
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
