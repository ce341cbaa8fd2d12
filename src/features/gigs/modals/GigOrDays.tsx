import type { ComponentProps } from "react";
import type { Shift } from "#/domain/records/shift";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";

type Props = ComponentProps<typeof KelvoModalGigInfo> & {
  gig: Shift;
  /** How many days of its set are meant. */
  days: number;
};

/** Says which gig it is about, or which days. */
export const GigOrDays = ({ days, ...info }: Props) =>
  days > 1 ? (
    <MultidayShiftSchedule showSeparators gig={info.gig} rightValue="hours" />
  ) : (
    <KelvoModalGigInfo {...info} />
  );
