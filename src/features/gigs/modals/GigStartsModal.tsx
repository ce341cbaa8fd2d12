/*
 * Asks for a last confirmation before a gig, or several days of one, is accepted. The body shows
 * either a schedule of the days or the details of the single gig, followed by those notices that
 * apply: changed terms, a clash, a start today, required attire. The notices don't exclude each
 * other. Accepting and closing are both callbacks, so the caller owns the visibility and the
 * request.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { colors } from "#/domain/constants/colors";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { isToday } from "#/domain/shifts/days";
import { isGigMultiday } from "#/domain/shifts/traits";
import { accentBar } from "#/shared/shifts/accent";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";
import { strings } from "#/strings/tableA";
import { GigConfirmImportantIcon } from "#/ui/icons/marks";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { BodyText1 } from "#/ui/typography/Typography";
import { ButtonRow, GigModal, RowButton } from "./GigModal";
import { PageLink } from "./PageLink";

/**
 * The caller supplies clashes and newRate, and asksBeforeAccepting looks at neither. Whoever
 * relies on that check alone to decide about opening the modal would miss both notices.
 */
type Props = {
  visible: boolean;
  /**
   * For several days this one gig stands for the set: the schedule is built from it, and the
   * notices on today and attire are decided by it alone.
   */
  gig: Shift;
  /** How many of them are accepted together. */
  days: number;
  /** Whether the worker has another gig at that time. */
  clashes: boolean;
  /** In cents per hour, if the hours or the pay have changed since the worker read them. */
  newRate: number | null;
  /**
   * Also passed to isToday, both here and in asksBeforeAccepting. The two calls should get the
   * same location, or the modal could open for a gig that starts today without saying so.
   */
  location?: Location;
  roleName?: string;
  onAccept: () => void;
  onRequestClose: () => void;
};

/** Whether the worker has to know something before they accept this gig. */
export const asksBeforeAccepting = (gig: Shift, location?: Location) =>
  isToday(gig, location) || Boolean(gig.attireId) || isGigMultiday(gig);

/** Says what is special about a gig, before it is accepted. */
export function GigStartsModal({
  visible,
  gig,
  days,
  clashes,
  newRate,
  location,
  roleName,
  onAccept,
  onRequestClose,
}: Props) {
  // Hands over to the caller first and logs afterwards, without waiting for a result. The event
  // therefore means that the worker pressed accept, not that the gig was won. The modal doesn't
  // close itself here.
  function accept() {
    onAccept();
    gigAnalytics.onGigAccept(gig.shiftExclusivityType);
  }
  // Null is the only value of newRate that means unchanged, so a rate of 0 would still bring up
  // the notice. With several days the new rate itself isn't passed on: it only switches the right
  // column from hours to wage. A single gig gets the rate directly.
  return (
    <GigModal
      visible={visible}
      headerTitle={strings.please_confirm.toUpperCase()}
      headerTheme="secondary"
      onRequestClose={onRequestClose}
      button={
        <ButtonRow>
          <RowButton type="borderedDarkText" onPress={onRequestClose}>
            {strings.never_mind}
          </RowButton>
          <RowButton onPress={accept}>
            {days > 1 ? strings.accept_gigs(days) : strings.accept_gig}
          </RowButton>
        </ButtonRow>
      }
    >
      {days > 1 ? (
        <>
          <BodyText1>
            {`${strings.make_sure_youre} `}
            <BodyText1 bold>{strings.available_for_all_shifts}</BodyText1>
            {` ${strings.before_you_accept_this_gig}.`}
          </BodyText1>
          <KelvoModalDash />
          <MultidayShiftSchedule
            gig={gig}
            leftBarsColor={colors.mango}
            rightValue={newRate === null ? "hours" : "wage"}
          />
        </>
      ) : (
        <KelvoModalGigInfo
          gig={gig}
          location={location}
          roleName={roleName}
          theme="secondary"
          rate={newRate}
        />
      )}
      {newRate === null ? null : (
        <Important>
          <BodyText1 bold>{strings.this_gig_has_changed}</BodyText1>
          {` ${strings.look_at_hours_and_pay}`}
        </Important>
      )}
      {clashes ? (
        <Important>
          <BodyText1 bold>{strings.you_have_a_gig_then}</BodyText1>
          {` ${strings.you_cant_work_both}`}
        </Important>
      ) : null}
      {isToday(gig, location) ? (
        <Important>
          <BodyText1 bold>{strings.this_gig_starts_today}</BodyText1>
          {` ${strings.you_may_be_deactivated_if_you} `}
          <PageLink url={strings.deactivation_policy_link}>
            {strings.see_policy.toUpperCase()}
          </PageLink>
        </Important>
      ) : null}
      {gig.attireId ? (
        <>
          <Important>
            {`${strings.this_gig_has} `}
            <BodyText1 bold>{strings.attire_instructions}</BodyText1>
          </Important>
          <KelvoRequiredAttireInfo name={gig.attireName} description={gig.attireDescription} />
        </>
      ) : null}
    </GigModal>
  );
}

/**
 * The text takes the width that the icon leaves, so long notices wrap beside it instead of running
 * out of the row.
 */
const Important = ({ children }: { children: ReactNode }) => (
  <View style={styles.important}>
    <GigConfirmImportantIcon />
    <BodyText1 style={{ flex: 1 }}>{children}</BodyText1>
  </View>
);

type Attire = { name?: string | null; description?: string | null };

/**
 * Shown whenever the gig has an attireId. Name and description may each be missing, and the accent
 * bar is drawn all the same.
 */
const KelvoRequiredAttireInfo = ({ name, description }: Attire) => (
  <View style={accentBar("secondary")}>
    <BodyText1 dark>{name}</BodyText1>
    <BodyText1>{description}</BodyText1>
  </View>
);

const styles = StyleSheet.create({
  important: { flexDirection: "row", gap: 10 },
});
