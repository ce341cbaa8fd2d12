/*
 * Picks at most one notice from the archive reason, the references and the current time, and draws
 * it. The choice is made by applicationNotice; the switch here only pairs each case with its texts
 * and, for some cases, a button. All cases share the Notice layout, so spacing and the status role
 * are the same throughout. The buttons for a job or a reference call back to the page, while
 * ReviewAgain sends its own request and hands on refreshReason, whose new archive reason then runs
 * through the switch again.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { applicationNotice } from "#/domain/signUp/applicationStatus";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { useNow } from "#/ui/hooks/useNow";
import { InfoIcon } from "#/ui/icons/marks";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import type { Application } from "./useApplication";

/**
 * Each callback serves one case only: addJob belongs to InsufficientExperience and addReference to
 * BadReference.
 */
type Props = { application: Application; addJob: () => void; addReference: () => void };

/** Why the application doesn't move, and what the worker can do about it. */
export function ApplicationNotice({ application, addJob, addReference }: Props) {
  const { archive, isUnknown, references, user, refreshReason } = application;
  // The time is an input of its own, so the notice can change while the archive reason and the
  // references stay as they are.
  const now = useNow("minute");
  // As long as the worker has an archivedId but no reason has arrived, isUnknown is true and
  // nothing is shown, because a notice worked out from an empty archive could be the wrong one.
  // Even an empty reason that arrives successfully ends this state.
  const notice = isUnknown ? null : applicationNotice(archive, references, now);
  switch (notice) {
    case null:
      return null;
    // Shares its title with TooFewReferences and BadReference, and only the text tells them apart.
    // It has no button, since the section of references further down the page offers one.
    case "SurveysOverdue":
      return (
        <Notice archive={archive} hasIcon hasLine title={strings.need_more_references}>
          {strings.two_or_more_failed} <Bold>{strings.add_a_reference_reconsider}</Bold>
        </Notice>
      );
    case "TooFewReferences":
      return (
        <Notice archive={archive} hasIcon hasLine title={strings.need_more_references}>
          {strings.we_need} <Bold>{strings.two_more_references}</Bold> {strings.in_order_to_move}
        </Notice>
      );
    // WorkExperience shows nothing for an empty list of jobs, its button included. For a worker
    // without any job, this button is therefore the page's only way to add one.
    case "InsufficientExperience":
      return (
        <Notice
          archive={archive}
          hasIcon
          title={strings.insufficient_work_history}
          more={
            <>
              <Header2>{strings.forget_work_history}</Header2>
              <BodyText1>{strings.if_you_forgot_to_add_work_history}</BodyText1>
            </>
          }
          action={<KelvoRoundRectButton keyword="add" text={strings.add_a_job} onPress={addJob} />}
        >
          {strings.unfortunately_not_move_forward} {strings.you_need}{" "}
          <Bold>{strings.at_least_one_year}</Bold> {strings.to_work_on_Kelvo}
        </Notice>
      );
    case "BadReference":
      return (
        <Notice
          archive={archive}
          hasIcon
          title={strings.need_more_references}
          action={
            <KelvoRoundRectButton
              keyword="reference"
              text={strings.add_a_reference}
              onPress={addReference}
            />
          }
        >
          {strings.we_need} <Bold>{strings.two_coworker_references}</Bold> {strings.or}{" "}
          <Bold>{strings.one_supervisor_reference}</Bold> {strings.in_order_to_move}
        </Notice>
      );
    case "OutOfService":
      return (
        <Notice archive={archive} hasIcon title={strings.out_of_service_region}>
          {strings.unfortunately_not_service_region}
        </Notice>
      );
    // User, worker and address can each be missing, so the title gets an empty string in place of
    // an unknown city.
    case "Waitlist":
      return (
        <Notice
          archive={archive}
          title={strings.application_status_waitlist_title(user?.worker?.address?.city ?? "")}
        >
          {strings.application_status_waitlist_description}
        </Notice>
      );
    case "NameUpdateRequired":
      return (
        <Notice archive={archive} hasIcon title={strings.application_status_update_name_title}>
          {strings.application_status_update_name_description}
        </Notice>
      );
    case "ProfilePictureUpdateRequired":
      return (
        <Notice archive={archive} hasIcon title={strings.application_status_update_picture_title}>
          {strings.application_status_update_picture_description}
        </Notice>
      );
    case "ApplicationPaused":
      return (
        <Notice archive={archive} title={strings.application_paused}>
          {strings.please_reapply_in_3_months}
        </Notice>
      );
    // The only case that passes refreshReason on, because its button changes the application on
    // the server and the reason held here has to be fetched again.
    case "ApplicationReady":
      return (
        <Notice
          archive={archive}
          title={strings.application_ready}
          action={<ReviewAgain refreshReason={refreshReason} />}
        >
          {strings.you_are_invited_to_reapply}
        </Notice>
      );
    // There is no default branch. A case added to applicationNotice needs its own branch here, or
    // the function ends without a notice.
    case "ApplicationDeclined":
      return (
        <Notice archive={archive} title={strings.application_declined}>
          {strings.thank_you_for_applying_to_kelvo}
        </Notice>
      );
  }
}

/**
 * Takes a plain string, as it sits inside the BodyText1 that Notice puts around its children and
 * flows on in the same sentence.
 */
const Bold = ({ children }: { children: string }) => <BodyText1 bold>{children}</BodyText1>;

function ReviewAgain({ refreshReason }: Pick<Application, "refreshReason">) {
  const dispatch = useAppDispatch();
  // A failure opens a dialog with the error and leaves the notice as it is, so the worker can
  // press the button again.
  const ask = useAct(
    () => dispatch(WorkerActions.reReviewApplication()),
    refreshReason,
    (error) => openNext({ title: strings.error, subTitle: error, negativeText: strings.ok }),
  );
  // Disabled while the request runs, which keeps a second press from sending it twice.
  return (
    <KelvoRoundRectButton
      text={strings.submit_application}
      disabled={ask.isBusy}
      onPress={ask.run}
    />
  );
}

type NoticeProps = Pick<Application, "archive"> & {
  title: string;
  /** The texts, the important ones in bold. */
  children: ReactNode;
  /**
   * Left out for Waitlist and for the paused, ready and declined cases.
   */
  hasIcon?: boolean;
  hasLine?: boolean;
  /**
   * Comes after the main text and outside its BodyText1, so it can bring headings of its own, as
   * InsufficientExperience does.
   */
  more?: ReactNode;
  /**
   * Stands below the padded row of icon and texts, not inside it, and so isn't narrowed by them.
   */
  action?: ReactNode;
};

/**
 * The header depends on archive_status alone, not on the case. With the empty archive that
 * useApplication returns before a reason is there, a notice such as TooFewReferences appears
 * without it.
 */
const Notice = ({ archive, title, children, hasIcon, hasLine, more, action }: NoticeProps) => (
  <View role="status">
    {archive.archive_status ? (
      <ProfileSectionHeaderNetwork title={strings.application_status} />
    ) : null}
    <View style={[styles.notice, hasLine && styles.line]}>
      {hasIcon ? <InfoIcon /> : null}
      <View style={styles.texts}>
        <Header2>{title}</Header2>
        <BodyText1>{children}</BodyText1>
        {more}
      </View>
    </View>
    {action ? <View style={styles.action}>{action}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  notice: { flexDirection: "row", gap: 12, padding: 20 },
  line: { borderTopWidth: 1, borderTopColor: colors.separator },
  texts: { flex: 1, gap: 8 },
  action: { paddingBottom: 20 },
});
