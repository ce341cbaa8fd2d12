/*
 * Reports the gigs that were won, in one of two forms. A single gig is shown with its full
 * details, while several are introduced by role and place and then listed by ChosenGigs. The
 * button and closing do the same thing, since there is nothing left to decide.
 */
import type { Location } from "#/domain/records/organization";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { strings } from "#/strings/tableA";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { BodyText1 } from "#/ui/typography/Typography";
import { GigModal } from "../GigModal";
import { ChosenGigs } from "./ChosenGigs";
import { congratulations } from "./SuggestedGigsModal";
import type { SuggestedGig } from "./useMoreGigs";

type Props = {
  visible: boolean;
  gigs: SuggestedGig[];
  location?: Location;
  roleName?: string;
  firstName: string;
  onRequestClose: () => void;
};

/** Tells which of the chosen gigs the worker got. */
export function ConfirmedGigsModal({
  visible,
  gigs,
  location,
  roleName,
  firstName,
  onRequestClose,
}: Props) {
  // One gig leaves others empty and takes the detailed form. The check on only matters for an
  // empty array, where others is empty too but there is no gig to show.
  const [only, ...others] = gigs;
  return (
    <GigModal
      liesAboveAll
      visible={visible}
      headerTitle={congratulations(firstName)}
      headerTheme="primary"
      actionButtonTitle={strings.got_it}
      onSubmit={onRequestClose}
      onRequestClose={onRequestClose}
    >
      {only && others.length === 0 ? (
        <KelvoModalGigInfo gig={only} location={location} roleName={roleName} rate={only.rate} />
      ) : (
        <>
          <BodyText1>
            {strings.set_to_work_gigs_1}
            <BodyText1 bold>{roleName}</BodyText1>
            {strings.set_to_work_gigs_2}
            <BodyText1 bold>{`${location?.name}:`}</BodyText1>
          </BodyText1>
          <KelvoModalDash />
          <ChosenGigs gigs={gigs} accent="primary" />
        </>
      )}
    </GigModal>
  );
}
