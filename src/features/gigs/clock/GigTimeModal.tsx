import { type ComponentProps, useState } from "react";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { canClockOut } from "#/domain/shifts/actions";
import { isBeforeClockIn } from "#/domain/shifts/duration";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { strings } from "#/strings/tableA";
import { DatePicker } from "#/ui/dates/DatePicker";
import { useNow } from "#/ui/hooks/useNow";
import { useSpoken } from "#/ui/hooks/useSpoken";
import { SmallText } from "#/ui/typography/Typography";
import { thisMinute } from "../deeds/useGigDeeds";
import { GigModal } from "../modals/GigModal";

type Props = Omit<ComponentProps<typeof GigModal>, "onSubmit"> & {
  gig: Shift;
  /** Where the wheels begin. Without it they follow the clock until somebody turns them. */
  time?: string;
  shouldShowScheduledTimeTitle?: boolean;
  onSubmit: (time: string, isPicked: boolean) => void;
};

/** Asks when a gig began or ended, on the clock of its place. */
export function GigTimeModal({
  gig,
  time,
  shouldShowScheduledTimeTitle,
  onSubmit,
  ...modal
}: Props) {
  const now = useNow("minute");
  const [picked, setPicked] = useState<Date | null>(null);
  const shown = picked ?? (time ? new Date(time) : now);
  const warning = isBeforeClockIn(shown, gig)
    ? strings.end_before_start
    : shown > now
      ? strings.invalid_clock_in_out_time
      : null;
  useSpoken(warning);

  function submit() {
    if (warning) return;
    // The phone may have come out of the pocket just now, and still show the time of before.
    onSubmit(picked || time ? shown.toISOString() : thisMinute(), picked !== null);
  }

  return (
    <GigModal {...modal} onSubmit={submit}>
      <KelvoModalGigInfo gig={gig} {...{ shouldShowScheduledTimeTitle }} />
      {warning ? <SmallText color={colors.brandRed}>{warning}</SmallText> : null}
      <DatePicker
        mode="datetime"
        date={shown}
        zone={gig.locationTimezone}
        near={canClockOut(gig) ? gig.endsAt : gig.startsAt}
        onChange={setPicked}
      />
    </GigModal>
  );
}
