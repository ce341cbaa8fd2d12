/*
 * Draws the experience section of the worker's own profile: a header, the first place that likes
 * them, the totals and up to three roles. The roles arrive with their load state from the caller,
 * whereas the totals and the number of likes are read from the user's record. The header and "show
 * more" both open the full list and differ only in the sort flag.
 */
import { View } from "react-native";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { useWorkerState } from "#/state/hooks";
import type { WorkSummaryRole } from "#/state/worker/account/earnings";
import { strings } from "#/strings/tableA";
import { TryAgain } from "#/ui/display/TryAgain";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { ShowMore } from "#/ui/lists/ShowMore";
import { BodyText2 } from "#/ui/typography/Typography";
import { gigsCompleted, hoursWorked } from "../earnings/texts";
import { Fans } from "./FavoritedBy";
import { Totals } from "./Totals";
import type { useWorkedRoles } from "./useWorkedRoles";
import { WorkedRole } from "./WorkedRole";

const SHOWN = 3;

type Props = { me: User; worked: ReturnType<typeof useWorkedRoles> };

/** What the worker has done on Kelvo. */
export function OwnExperience({ me, worked: { load, roles } }: Props) {
  // Has to come before the check for an empty list: a failed first load leaves no roles, and
  // returning null would hide the way to try again.
  if (load.error) return <TryAgain {...load} />;
  if (roles.length === 0) return null;
  const totalShifts = me.kelvoExperience?.totalShifts ?? 0;
  const totalHours = me.kelvoExperience?.totalHours ?? 0;
  // Called while rendering, this gives back the handler for the press. The whole list goes along,
  // not just the three shown.
  const openAll = (sort: boolean) => () => navigate("KelvoExperience", { roles, sort });
  return (
    <View>
      <ProfileSectionHeaderNetwork
        hasLogo
        title={strings.experience}
        onPressOrder={openAll(true)}
      />
      <FirstFan me={me} roles={roles} />
      <Totals
        figures={[
          gigsCompleted(totalShifts),
          hoursWorked(totalHours, String(Math.round(totalHours))),
        ]}
      />
      {roles.slice(0, SHOWN).map((role) => (
        <WorkedRole key={role.role} worked={role} />
      ))}
      {roles.length > SHOWN ? (
        <ShowMore
          count={roles.length - SHOWN}
          singularUnit={strings.role}
          pluralUnit={strings.roles}
          onPress={openAll(false)}
        />
      ) : null}
    </View>
  );
}

/** The first place that likes the worker, if the app has heard of it, and how many others do. */
function FirstFan({ me, roles }: { me: User; roles: readonly WorkSummaryRole[] }) {
  // A Set drops repeats and keeps the order of insertion: [4, 7] and [7, 9] become [4, 7, 9], so 4
  // is the place to be named.
  const ids = [...new Set(roles.flatMap(({ favoriteLocationIds }) => favoriteLocationIds ?? []))];
  const first = useWorkerState(({ entities }) => entities.locations[ids[0] ?? 0]);
  if (!first) return null;
  // The named place is taken off the count. 3 leaves 2 others, while 1 gives 0 and a missing count
  // gives -1, and both of these leave out the second half of the text.
  const others = (me.kelvoExperience?.favoritedByLocationsCount ?? 0) - 1;
  const unit = others === 1 ? strings.other_location : strings.other_locations;
  return (
    <Fans onPress={() => navigate("FavoritedWorkplace", { favoriteLocationIds: ids })}>
      <BodyText2 bold>{first.name}</BodyText2>
      {others > 0 ? (
        <>
          {` ${strings.and} `}
          <BodyText2 bold>{`${others} ${unit}`}</BodyText2>
        </>
      ) : null}
    </Fans>
  );
}
