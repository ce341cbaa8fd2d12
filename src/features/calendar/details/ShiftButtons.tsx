/*
 * Offers the cancel and change buttons for a shift. Canceling is handed to the cancel object from
 * the parent, whose busy state also blocks the change button. Changing splits by kind: a real
 * shift opens the EditShift screen, while a placeholder of a standing series opens a modal here.
 */
import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { withoutPeople } from "#/analytics/withoutPeople";
import type { Location } from "#/domain/records/organization";
import { isAccepted } from "#/domain/shifts/actions";
import { getStartDate } from "#/domain/shifts/days";
import { navigate } from "#/navigation/navigation";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import { UpdateRecurringShiftModal } from "../cancel/UpdateRecurringShiftModal";
import type { Cancel } from "../cancel/useCancel";
import { FootButton } from "./FootButton";

type Props = {
  gig: AnyShift;
  location?: Location;
  roleName: string;
  selectedDate?: string;
  cancel: Cancel;
};

/** What the business can do about a shift until it starts. */
export function ShiftButtons({ gig, location, roleName, selectedDate, cancel }: Props) {
  const [isExplaining, setIsExplaining] = useState(false);
  // Decides the label only. An accepted real shift reads REQUEST CHANGE and still goes to
  // EditShift.
  const isRequest = isFake(gig) || isAccepted(gig);

  function change() {
    if (isFake(gig)) {
      setIsExplaining(true);
      return;
    }
    // Only real shifts need the location, so the button below stays enabled for a placeholder
    // without one.
    if (!location) return;
    navigate("EditShift", {
      gig,
      location,
      roleName,
      selectedDate: selectedDate ?? getStartDate(gig),
    });
    KelvoAnalytics.track("editShift", {
      action: "onPress",
      view: "shiftDetails",
      shift: withoutPeople(gig),
      locationId: location.id,
    });
  }

  return (
    <>
      <FootButton
        isLoading={cancel.isBusy}
        onPress={() => cancel.start(gig)}
        textStyle={{ color: "#EB5256" }}
      >
        CANCEL SHIFT
      </FootButton>
      <FootButton isDisabled={cancel.isBusy || !(location || isFake(gig))} onPress={change}>
        {isRequest ? "REQUEST CHANGE" : "EDIT SHIFT"}
      </FootButton>
      {isExplaining ? (
        <UpdateRecurringShiftModal gig={gig} onRequestClose={() => setIsExplaining(false)} />
      ) : null}
    </>
  );
}
