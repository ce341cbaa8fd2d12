/*
 * Reports the gigs that were lost, and leads on to the won ones if there are any. With a partial
 * loss the lost gigs are listed, so the worker can tell them from the rest. When all are gone, a
 * sentence with the worker's name opens the text and the list is left out.
 */
import { strings } from "#/strings/tableA";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { BodyText1 } from "#/ui/typography/Typography";
import { GigModal } from "../GigModal";
import { ChosenGigs } from "./ChosenGigs";
import { FasterPro } from "./FasterPro";
import type { SuggestedGig } from "./useMoreGigs";

type Props = {
  visible: boolean;
  /**
   * Just the lost ones. Their number also sets the wording of the title and the sentence.
   */
  gigs: SuggestedGig[];
  /** Whether others of the chosen gigs could be had. They are told next. */
  areSomeConfirmed: boolean;
  firstName: string;
  locationName?: string;
  roleName?: string;
  onSubmit: () => void;
};

/** Tells which of the chosen gigs another Pro took first. */
export function GigNotConfirmedModal({
  visible,
  gigs,
  areSomeConfirmed,
  firstName,
  locationName,
  roleName,
  onSubmit,
}: Props) {
  // Closing calls onSubmit as well, so that no way out of the modal skips the step that follows.
  return (
    <GigModal
      liesAboveAll
      visible={visible}
      headerTitle={strings.some_gigs_not_confirmed(gigs.length)}
      headerTheme="secondary"
      hidesCloseButton
      actionButtonTitle={areSomeConfirmed ? strings.next : strings.back}
      onSubmit={onSubmit}
      onRequestClose={onSubmit}
    >
      {areSomeConfirmed ? null : (
        <BodyText1>{strings.gig_not_confirmed_body_1(firstName)}</BodyText1>
      )}
      <FasterPro count={gigs.length} roleName={roleName} locationName={locationName} />
      {areSomeConfirmed ? (
        <>
          <KelvoModalDash />
          <ChosenGigs gigs={gigs} accent="secondary" />
        </>
      ) : null}
    </GigModal>
  );
}
