/*
 * Draws the experience section on a member's profile: places that like them, totals, and the roles
 * they have worked or are approved for. Unlike the worker's own section it works from the loaded
 * profile alone and unfolds the remaining roles in place instead of opening another screen.
 */
import { useState } from "react";
import { View } from "react-native";
import { memberRoles } from "#/domain/profile/roles";
import { strings as tableA } from "#/strings/tableA";
import { strings } from "#/strings/tableB";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { ShowMore } from "#/ui/lists/ShowMore";
import { BodyText2 } from "#/ui/typography/Typography";
import { hoursWorked } from "../earnings/texts";
import { ExperienceRoleCell } from "../experience/ExperienceRoleCell";
import { countLocations, Fans } from "../experience/FavoritedBy";
import type { Figure } from "../experience/FigureText";
import { Totals } from "../experience/Totals";
import type { MemberProfile } from "./useMember";

const SHOWN = 3;

/** What a member has done on Kelvo. */
export function KelvoExperience({ profile }: { profile: MemberProfile }) {
  // Only ever set to true, so the list stays unfolded until the section unmounts.
  const [isExpanded, setIsExpanded] = useState(false);
  const { kelvoExperience, approvedRoles, user } = profile;
  // The empty object stands in for a missing experience, and the zeros then keep the totals
  // hidden.
  const { summaryByRole, totalShifts = 0, totalHours = 0 } = kelvoExperience ?? {};
  // The fallback to the user's record applies only to null or undefined. A count of 0 in the
  // experience is kept and hides the line.
  const fans =
    kelvoExperience?.favoritedByLocationsCount ??
    user?.kelvoExperience?.favoritedByLocationsCount ??
    0;
  const roles = memberRoles(summaryByRole, approvedRoles);
  // Without roles the whole section is left out, even if there are totals or fans.
  if (roles.length === 0) return null;

  return (
    <View>
      <ProfileSectionHeaderNetwork hasLogo title={tableA.experience} />
      {fans > 0 ? (
        <Fans>
          <BodyText2 bold>{countLocations(fans)}</BodyText2>
        </Fans>
      ) : null}
      {totalShifts > 0 ? <Totals figures={figuresOf(totalShifts, totalHours)} /> : null}
      {roles.slice(0, isExpanded ? undefined : SHOWN).map((one) => (
        <ExperienceRoleCell
          key={one.role}
          role={one.role}
          figures={one.shiftsCount > 0 ? figuresOf(one.shiftsCount, one.hoursWorked) : []}
        />
      ))}
      {roles.length > SHOWN && !isExpanded ? (
        <ShowMore
          count={roles.length - SHOWN}
          singularUnit={tableA.role}
          pluralUnit={tableA.roles}
          onPress={() => setIsExpanded(true)}
        />
      ) : null}
    </View>
  );
}

/**
 * Called only for more than zero shifts. With 1 shift and 4.6 hours it gives the singular texts
 * and 5 hours; with 12 shifts, the plural ones.
 */
function figuresOf(shifts: number, hours: number): Figure[] {
  const rounded = Math.round(hours);
  return [
    shifts === 1
      ? [`1 ${strings.shift}`, strings.shift_completed]
      : [`${shifts} ${strings.shifts}`, strings.shifts_completed],
    hoursWorked(rounded, String(rounded)),
  ];
}
