/*
 * Turns one entry of the work summary into a role cell with gigs and hours. Where places like the
 * worker in that role, it adds a line that opens the list of them; an optional handle is passed
 * through to the cell.
 */
import type { ReactNode } from "react";
import { navigate } from "#/navigation/navigation";
import type { WorkSummaryRole } from "#/state/worker/account/earnings";
import { BodyText2 } from "#/ui/typography/Typography";
import { gigsCompleted, hoursWorked } from "../earnings/texts";
import { ExperienceRoleCell } from "./ExperienceRoleCell";
import { countLocations, FavoritedBy } from "./FavoritedBy";

/** A role on the worker's own profile, with the way to those who like them in it. */
export function WorkedRole({ worked, handle }: { worked: WorkSummaryRole; handle?: ReactNode }) {
  // Rounded once for both arguments, so the number and its text can't differ: 7.6 becomes 8 and
  // "8".
  const hours = Math.round(worked.hoursWorked);
  const favoriteLocationIds = worked.favoriteLocationIds ?? [];
  return (
    <ExperienceRoleCell
      role={worked.role}
      figures={[gigsCompleted(worked.shiftsWorked), hoursWorked(hours, String(hours))]}
      handle={handle}
    >
      {favoriteLocationIds.length > 0 ? (
        <FavoritedBy onPress={() => navigate("FavoritedWorkplace", { favoriteLocationIds })}>
          <BodyText2 bold>{countLocations(favoriteLocationIds.length)}</BodyText2>
        </FavoritedBy>
      ) : null}
    </ExperienceRoleCell>
  );
}
