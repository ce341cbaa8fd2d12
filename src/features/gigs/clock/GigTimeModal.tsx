import { type ComponentProps, useState } from "react";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { isBeforeClockIn } from "#/domain/shifts/duration";
import { device } from "#/platform/device/device";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { strings } from "#/strings/tableA";
import { DatePicker } from "#/ui/dates/DatePicker";
import { useNow } from "#/ui/hooks/useNow";
import { SmallText } from "#/ui/typography/Typography";
import { GigModal } from "../modals/GigModal";

type Props = Omit<ComponentProps<typeof GigModal>, "onSubmit"> & {
  gig: Shift;
  /** Where the wheels begin, if not now. */
  time?: string;
  minDate?: Date;
  shouldShowScheduledTimeTitle?: boolean;
  onSubmit: (time: string) => void;
};

/** Asks when a gig began or ended, on the clock of its place. */
export function GigTimeModal({
  gig,
  time,
  minDate,
  shouldShowScheduledTimeTitle,
  onSubmit,
  ...modal
}: Props) {
  const now = useNow("minute");
  const [picked, setPicked] = useState(time ? new Date(time) : now);
  const warning = isBeforeClockIn(picked, gig)
    ? strings.end_before_start
    : picked > now
      ? strings.invalid_clock_in_out_time
      : null;
  return (
    <GigModal {...modal} onSubmit={() => !warning && onSubmit(picked.toISOString())}>
      <KelvoModalGigInfo gig={gig} {...{ shouldShowScheduledTimeTitle }} />
      {warning ? <SmallText color={colors.brandRed}>{warning}</SmallText> : null}
      <DatePicker
        mode="datetime"
        date={picked}
        zone={gig.locationTimezone}
        near={gig.endsAt}
        // Only the wheels of iPhones show where they end.
        {...(device.os === "ios" && { minDate, maxDate: now })}
        onChange={setPicked}
      />
    </GigModal>
  );
}
