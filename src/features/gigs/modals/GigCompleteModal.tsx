/*
 * Tells the worker what a finished gig earned and when the money comes. Rate and duration are
 * turned into an amount in cents and then into dollars, while the payday is found in one of two
 * ways, depending on gig.tarvex. The callbacks pass straight through to GigModal, so closing and
 * rating are left to the caller.
 */
import { centsFor, formatDollars } from "#/domain/money/dollars";
import type { Shift } from "#/domain/records/shift";
import { getShiftDuration } from "#/domain/shifts/duration";
import { addDays, paydayOf, statementOf } from "#/domain/time/days";
import { formatDate } from "#/domain/time/format";
import { settings } from "#/platform/build/configuration";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { BodyText1 } from "#/ui/typography/Typography";
import { GigModal } from "./GigModal";
import { PageLink } from "./PageLink";

type Props = {
  gig: Shift;
  onRequestClose: () => void;
  /** The worker wants to rate the gig. */
  onSubmit: () => void;
};

/** Thanks the worker after a gig, and says what it pays and when. */
export function GigCompleteModal({ gig, ...modal }: Props) {
  const firstName = useWorkerState(({ me }) => me.firstName);
  // In cents per hour: 1550 reads as $15.50/hr. The earnings use the full hours, and only the
  // displayed number is cut to two decimals, where Number also drops trailing zeros, so 2.50 reads
  // 2.5.
  const rate = gig.acceptedShiftOfferRate ?? 0;
  const hours = getShiftDuration(gig);
  // The calendar day on which the gig began at its location. A gig that runs past midnight
  // therefore belongs to the statement of its first day.
  const day = formatDate(gig.startsAt, gig.locationTimezone, { format: "MM/DD/YYYY" });
  // With tarvex the date is one day after the end, in the zone of the location: an end on March 4
  // gives 03/05/24. Otherwise it comes from the statement that the start day falls in, and no zone
  // is passed again, as the day was already settled with one.
  const payday = gig.tarvex
    ? formatDate(addDays(gig.endsAt, 1), gig.locationTimezone, { format: "MM/DD/YY" })
    : formatDate(paydayOf(statementOf(day)), null, { format: "MM/DD/YY" });
  return (
    <GigModal
      visible
      {...modal}
      headerTitle={strings.formatString(strings.thanks_you_are_all_done, firstName).toUpperCase()}
      headerTheme="primary"
      actionButtonTitle={strings.rate_gig_now}
    >
      <KelvoModalGigInfo gig={gig} />
      <BodyText1>
        {strings.your_rate_was}
        <BodyText1 bold>{` ${formatDollars(rate)}/hr `}</BodyText1>
        {strings.and_you_earned}
        <BodyText1 bold>{` ${formatDollars(centsFor(rate, hours))} `}</BodyText1>
        {strings.for_working}
        <BodyText1 bold>
          {` ${Number(hours.toFixed(2))} ${strings.hour}(s) ${strings.pending_operator_confirmation}.`}
        </BodyText1>
      </BodyText1>
      <BodyText1>
        {strings.once_cleared_this_gig}
        <BodyText1 bold>{` ${payday} `}</BodyText1>
        {`${strings.payment_statement} `}
        <PageLink url={settings.PAYMENT_STATEMENT_URL} title={strings.faq_title}>
          {strings.faq_title}
        </PageLink>
      </BodyText1>
    </GigModal>
  );
}
