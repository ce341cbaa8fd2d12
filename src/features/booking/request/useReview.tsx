/*
 * Leads from the form to the summary in a fixed order: a refusal ends the attempt, then comes the
 * question about an unusual length, then the one about an early start, and only then the
 * navigation. Each press of the button that isn't refused makes one id, which goes through all
 * these steps and joins their reports. The hook places nothing on the screen itself but returns
 * the disclaimer for the scene to draw.
 */
import { useState } from "react";
import { createId } from "#/analytics/createId";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getRefusal, getUnusualLength, startsEarly } from "#/domain/booking/checks";
import type { Schedule } from "#/domain/booking/schedule";
import type { SummaryChoices } from "#/domain/booking/summary";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useDialog } from "#/ui/dialogs/useDialog";
import { ShiftDisclaimersModal } from "./ShiftDisclaimersModal";
import type { useOrder } from "./useOrder";
import type { Request } from "./useRequest";

const warning = { title: "Warning", titleColor: colors.brandRed };

const earlyQuestion = "Are you sure you want to book a shift between 12am and 6am ?";

/** An unusual shift, as it was before the question about it. */
type Asked = { type: "shortShift" | "longShift"; before: Schedule; tempShiftId: string };

/** Checks the form once more, asks about what is unusual, and leads to the summary. */
export function useReview(
  { schedule, setSchedule, location, role, order }: Request,
  timeWarning: string,
  place: ReturnType<typeof useOrder>["run"],
) {
  const dialog = useDialog();
  const [asked, setAsked] = useState<Asked | null>(null);
  // Kept here and not in the summary, so that they are still there when the user steps back to the
  // form and reviews again.
  const [choices, keepChoices] = useState<SummaryChoices>({
    startEndCodeRequired: false,
    exclusivityType: null,
  });

  // Shows the refusal as well as telling of it. Without a location nothing is refused, but then
  // order is null too and openSummary goes no further.
  function isRefused() {
    const refusal = location ? getRefusal(schedule, location) : "";
    if (refusal) dialog.show({ ...warning, subTitle: refusal, negativeText: "OK" });
    return refusal !== "";
  }

  function review() {
    if (!schedule.hours || isRefused()) return;
    const type = getUnusualLength(schedule.hours);
    const tempShiftId = createId();
    // The disclaimer edits the schedule of the form itself, so the one from before is kept for
    // undoing that and for the report.
    if (type) setAsked({ type, before: schedule, tempShiftId });
    else confirm(tempShiftId);
  }

  function confirm(tempShiftId: string) {
    if (!schedule.hours || !startsEarly(schedule.hours)) return openSummary(tempShiftId);
    dialog.show({
      ...warning,
      subTitle: earlyQuestion,
      positiveText: "CONFIRM",
      onPressPositive: () => openSummary(tempShiftId),
      negativeText: "CANCEL",
    });
    const modal = { modalType: "warning", modalMessage: earlyQuestion };
    KelvoAnalytics.track("viewedModal", { ...modal, view: "shiftRequest" });
  }

  function openSummary(tempShiftId: string) {
    // The schedule may have been changed in the disclaimer since the button was pressed, and the
    // order is null whenever it is incomplete.
    if (!order) return;
    navigate("ShiftSummary", { ...order, choices, keepChoices, tempShiftId, place });
    KelvoAnalytics.track("submitShiftRequest", {
      action: "onPress",
      view: "shiftRequest",
      nextView: "shiftSummary",
      role: role?.name,
      locationId: location?.id,
      dates: schedule.days,
    });
  }

  function confirmDisclaimer({ before, tempShiftId }: Asked) {
    // Checked again, because the hours may be others by now and time has passed. If refused, the
    // disclaimer stays open with the changes in it.
    if (isRefused()) return;
    setAsked(null);
    KelvoAnalytics.track("confirmShiftDisclaimers", {
      locationId: location?.id,
      roleName: role?.name,
      tempShiftId,
      originalStartTime: before.hours?.start,
      originalEndTime: before.hours?.end,
      originalHowMany: before.number,
      newStartTime: schedule.hours?.start,
      newEndTime: schedule.hours?.end,
      newHowMany: schedule.number,
    });
    // The early start is asked about only now, so the question goes by the hours as they were
    // changed in the disclaimer.
    confirm(tempShiftId);
  }

  const disclaimer = asked && (
    <ShiftDisclaimersModal
      type={asked.type}
      schedule={schedule}
      warning={timeWarning}
      onChange={(changes) => setSchedule({ ...schedule, ...changes })}
      report={{
        locationId: location?.id,
        roleName: role?.name,
        tempShiftId: asked.tempShiftId,
      }}
      confirmShift={() => confirmDisclaimer(asked)}
      onRequestClose={() => {
        // Closing without confirming undoes every change that was made to the schedule in the
        // disclaimer.
        setAsked(null);
        setSchedule(asked.before);
      }}
    />
  );
  return { review, disclaimer };
}
