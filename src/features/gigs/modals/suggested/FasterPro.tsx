import { strings } from "#/strings/tableA";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = {
  /** How many gigs are gone. */
  count: number;
  roleName?: string;
  locationName?: string;
};

/** "Another pro nabbed the same Line Cook gig at Luna before you accepted." */
export const FasterPro = ({ count, roleName, locationName }: Props) => (
  <BodyText1>
    {strings.gig_not_confirmed_body_2(count)}
    <BodyText1 bold>{roleName}</BodyText1>
    {strings.gig_not_confirmed_body_3(count)}
    <BodyText1 bold>{locationName}</BodyText1>
    {strings.gig_not_confirmed_body_4}
  </BodyText1>
);
