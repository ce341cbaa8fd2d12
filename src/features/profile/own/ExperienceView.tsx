/*
 * Shows what a worker can do: skills, jobs with the number of their references, and their own
 * experience. All of it comes from the `me` and `worked` that the parent passes in, so nothing is
 * loaded here. Editing a job first fills the editor's list in the store and then navigates with a
 * position in that list, which is why both have to be made from the same user and external roles.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isActive } from "#/domain/isActive";
import { experienceEntries, type WorkHistoryGroup } from "#/domain/profile/workHistory";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { setUpWorkExperience } from "#/shared/workHistory/setUpWorkExperience";
import { useExternalRoles } from "#/shared/workHistory/useExternalRoles";
import { WorkExperienceViewNetwork } from "#/shared/workHistory/WorkExperienceViewNetwork";
import { useAppDispatch } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { Caption } from "#/ui/typography/Typography";
import { OwnExperience } from "../experience/OwnExperience";
import type { useWorkedRoles } from "../experience/useWorkedRoles";
import { MemberProfileSkillsView } from "../skills/MemberProfileSkillsView";

type Props = { me: User; worked: ReturnType<typeof useWorkedRoles> };

/** What the worker can do: their skills, their jobs with references, and their record with Kelvo. */
export function ExperienceView({ me, worked }: Props) {
  const dispatch = useAppDispatch();
  const externalRoles = useExternalRoles();
  const jobs = me.workHistoryActive ?? [];

  function edit({ id }: WorkHistoryGroup) {
    // The editor knows a workplace by its position in its own list.
    dispatch(setUpWorkExperience(me, externalRoles));
    // Finds the workplace that has the pressed job among its roles. If the first holds job 10 and
    // the second jobs 11 and 12, pressing 12 gives index 1.
    const experienceIndex = experienceEntries(jobs, externalRoles).findIndex(({ roles }) =>
      roles.some(({ workHistoryId }) => workHistoryId === id),
    );
    navigate("MemberExperience", { experienceIndex });
  }

  // Adding passes no index to the editor, editing passes the one found above.
  return (
    <View>
      <MemberProfileSkillsView
        isMe
        userSkills={me.userSkills}
        onEdit={() => navigate("AddSkill")}
      />
      <WorkExperienceViewNetwork
        workHistory={jobs}
        onAdd={() => navigate("MemberExperience", {})}
        onEdit={edit}
        renderFoot={(group) => <References me={me} group={group} />}
      />
      <OwnExperience me={me} worked={worked} />
    </View>
  );
}

/** How many can speak of the worker's work there. */
function References({ me, group }: { me: User; group: WorkHistoryGroup }) {
  // Roles without a number are dropped, so 7, undefined and 9 become 7 and 9.
  const workHistoryIds = group.roles.flatMap(({ workHistoryId }) => workHistoryId ?? []);
  // Counts active references to one of these jobs. A reference without a job is looked up as 0,
  // which matches nothing as long as no role has that number.
  const { length } = (me.userReferences ?? []).filter(
    (one) => isActive(one) && workHistoryIds.includes(one.workHistoryId ?? 0),
  );
  // The count decides the wording and the way: 0 offers to add a reference, 1 uses the singular
  // and opens the list, 2 or more use the plural and open it too.
  return (
    <View style={styles.references}>
      <Caption color={colors.steel}>
        {`${length} ${length === 1 ? strings.reference : strings.references}`}
      </Caption>
      <EditComponent
        text={length > 0 ? strings.view : strings.add}
        name={`${length > 0 ? strings.view : strings.add} ${strings.references} ${group.name}`}
        onPress={() =>
          length > 0
            ? navigate("ReferencesModal", { workHistoryIds })
            : navigate("AddReference", { fromProfile: true })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ references: { flexDirection: "row", gap: 6 } });
