import type { ComponentProps } from "react";
import type { Shift } from "#/domain/records/shift";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";

type Props = ComponentProps<typeof KelvoModalGigInfo> & {
  gig: Shift;
  /** Which days of its set are meant. */
  days: readonly Shift[];
};

/** Says which gig it is about, or which days. */
export const GigOrDays = ({ days, ...info }: Props) =>
  days.length > 1 ? (
    <MultidayShiftSchedule showSeparators gig={info.gig} only={days} rightValue="hours" />
  ) : (
    <KelvoModalGigInfo {...info} />
  );
