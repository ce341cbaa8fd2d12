/*
 * Shows the outcome for one gig and, if there are suggestions, a way to see them. The kind of news
 * picks the title and the theme, and a lost gig gets an extra explanation. The number of
 * suggestions decides separately whether the offer and its two buttons appear, so a lost gig can
 * come with or without it. The modal keeps no state: closing and moving on are both left to the
 * caller.
 */
import type { GIG_CONFIRMED_MODAL_TYPE } from "#/domain/constants/shifts";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { strings } from "#/strings/tableA";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { BodyText1 } from "#/ui/typography/Typography";
import { ButtonRow, GigModal, RowButton } from "../GigModal";
import { GigOrDays } from "../GigOrDays";
import { FasterPro } from "./FasterPro";
import type { SuggestedGig } from "./useMoreGigs";

/** What has just happened with a gig. */
export type GigNews = keyof typeof GIG_CONFIRMED_MODAL_TYPE;

type Props = {
  visible: boolean;
  news: GigNews;
  gig: Shift;
  days: readonly Shift[];
  /** In cents per hour. */
  rate?: number | null;
  /**
   * Only their number is used here. An empty list removes the offer text and the pair of buttons,
   * which leaves the modal with its "got it" title.
   */
  suggestedGigs: SuggestedGig[];
  location?: Location;
  roleName?: string;
  firstName: string;
  onRequestClose: () => void;
  onSeeGigs: () => void;
};

/** Tells how it went with a gig, and offers more of the kind. */
export function SuggestedGigsModal({
  visible,
  news,
  gig,
  days,
  rate,
  suggestedGigs,
  location,
  roleName = "",
  firstName,
  onRequestClose,
  onSeeGigs,
}: Props) {
  // Tells a failed acceptance from all other news. The header and the gig below it both take their
  // theme from this, so that they match.
  const isLost = news === "gigAcceptFailure";
  const count = suggestedGigs.length;
  return (
    <GigModal
      visible={visible}
      headerTitle={titleOf(news, firstName)}
      headerTheme={isLost ? "secondary" : "primary"}
      actionButtonTitle={strings.got_it}
      onSubmit={onRequestClose}
      onRequestClose={onRequestClose}
      button={
        count > 0 ? (
          <ButtonRow>
            <RowButton type="borderedDarkText" onPress={onRequestClose}>
              {strings.not_interested}
            </RowButton>
            <RowButton type="primaryBordered" onPress={onSeeGigs}>
              {strings.see_related_gigs}
            </RowButton>
          </ButtonRow>
        ) : undefined
      }
    >
      <GigOrDays
        gig={gig}
        days={days}
        location={location}
        roleName={roleName}
        rate={rate}
        theme={isLost ? "secondary" : "primary"}
      />
      {isLost || count > 0 ? <KelvoModalDash /> : null}
      {isLost ? (
        <>
          <BodyText1>{strings.gig_not_confirmed_body_1(firstName)}</BodyText1>
          <FasterPro count={1} roleName={roleName} locationName={location?.name} />
        </>
      ) : null}
      {count > 0 ? (
        <BodyText1>
          {strings.additional_avaliable_gigs_at_location_1}
          <BodyText1 bold>
            {strings.additional_avaliable_gigs_at_location_2(count, roleName)}
          </BodyText1>
          {strings.additional_avaliable_gigs_at_location_3(count)}
        </BodyText1>
      ) : null}
    </GigModal>
  );
}

/**
 * Splitting and joining turns any run of spaces within the name into one: "mary  ann" becomes
 * "MARY  ANN", then two words, then "MARY ANN". A space at the very start stays, since the split
 * leaves an empty first piece.
 */
export const congratulations = (firstName: string) =>
  strings.gig_confirmation_congratulations(firstName.toUpperCase().split(/\s+/).join(" "));

/**
 * Failure and a positive rating have titles of their own; whatever other key `GigNews` has, or
 * gets later, is met with congratulations.
 */
function titleOf(news: GigNews, firstName: string) {
  if (news === "gigAcceptFailure") return strings.gigs_not_confirmed(1);
  return news === "gigRatedPositively" ? strings.thanks_for_rating : congratulations(firstName);
}
