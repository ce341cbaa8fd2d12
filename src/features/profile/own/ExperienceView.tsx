import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getRoles } from "#/domain/profile/roles";
import type { WorkHistoryGroup } from "#/domain/profile/workHistory";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { WorkExperienceViewNetwork } from "#/shared/workHistory/WorkExperienceViewNetwork";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { WorkSummaryRole } from "#/state/worker/account/earnings";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useLoad } from "#/ui/hooks/useLoad";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";
import { gigsCompleted, hoursWorked } from "../earnings/texts";

/** What the worker can do: their jobs with references, and their record with Kelvo. */
export const ExperienceView = ({ me }: { me: User }) => (
  <View>
    <WorkExperienceViewNetwork
      workHistory={me.workHistoryActive ?? []}
      onAdd={() => navigate("MemberExperience", {})}
      onEdit={(experienceIndex) => navigate("MemberExperience", { experienceIndex })}
      renderFoot={(group) => <References me={me} group={group} />}
    />
    <KelvoExperience me={me} />
  </View>
);

function References({ me, group }: { me: User; group: WorkHistoryGroup }) {
  const jobs = group.roles.map(({ workHistoryId }) => workHistoryId ?? 0);
  const references = (me.userReferences ?? []).filter(
    ({ workHistoryId, active }) => active !== false && jobs.includes(workHistoryId ?? 0),
  );
  const { length } = references;
  return (
    <View style={styles.references}>
      <Caption color={colors.steel}>
        {`${length} ${length === 1 ? strings.reference : strings.references}`}
      </Caption>
      <Caption
        role="link"
        onPress={() =>
          length > 0
            ? navigate("ReferencesModal", { references })
            : navigate("AddReference", { fromProfile: true })
        }
      >
        {length > 0 ? strings.view : strings.add}
      </Caption>
    </View>
  );
}

/** What was worked through Kelvo. */
function KelvoExperience({ me }: { me: User }) {
  const dispatch = useAppDispatch();
  const [roles, setRoles] = useState<WorkSummaryRole[]>([]);
  const names = useWorkerState(({ entities }) => entities.roles);
  useLoad(async () => {
    const result = await dispatch(WorkerActions.getWorkSummary());
    if (isSuccess(result)) setRoles(getRoles(result.response.roles ?? []));
    return result;
  }, me.id);
  if (roles.length === 0) return null;
  const { totalShifts = 0, totalHours = 0 } = me.kelvoExperience ?? {};
  const figures = [
    gigsCompleted(totalShifts),
    hoursWorked(totalHours, String(Math.round(totalHours))),
  ];
  return (
    <View>
      <ProfileSectionHeaderNetwork hasLogo title={strings.experience} />
      <View style={styles.figures}>
        {figures.map(([figure, verb]) => (
          <BodyText2 key={figure} style={styles.figure}>
            <BodyText2 bold>{figure}</BodyText2>
            {` ${verb}`}
          </BodyText2>
        ))}
      </View>
      {roles.map(({ role, shiftsWorked, hoursWorked: hours }) => (
        <View key={role} style={styles.role}>
          <BodyText1 dark>{names[role]?.name}</BodyText1>
          <BodyText2>
            {[
              gigsCompleted(shiftsWorked).join(" "),
              hoursWorked(hours, String(Math.round(hours))).join(" "),
            ].join(" • ")}
          </BodyText2>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  references: { flexDirection: "row", gap: 6 },
  figures: { flexDirection: "row", paddingVertical: 20 },
  figure: { flex: 1, textAlign: "center" },
  role: {
    gap: 4,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
});
