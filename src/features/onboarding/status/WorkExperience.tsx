import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isPresent } from "#/domain/profile/workHistory";
import type { ExperienceEntry } from "#/domain/records/signUp";
import { strings } from "#/strings/tableA";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { BodyText2, Header2 } from "#/ui/typography/Typography";

type Props = {
  jobs: readonly ExperienceEntry[];
  addJob: () => void;
  /** Takes the position of the workplace. */
  editJob: (index: number) => void;
};

/** Where the worker has worked so far. */
export const WorkExperience = ({ jobs, addJob, editJob }: Props) =>
  jobs.length === 0 ? null : (
    <View>
      <ProfileSectionHeaderNetwork title={strings.work_experience} />
      {jobs.map(({ location, roles }, index) => (
        <View key={roles[0]?.workHistoryId} style={[styles.job, index > 0 && styles.line]}>
          <View style={styles.row}>
            <Header2 style={{ flexShrink: 1 }}>{location.name}</Header2>
            <EditComponent
              name={`${strings.edit} ${location.name}`}
              onPress={() => editJob(index)}
            />
          </View>
          {roles.map((role) => (
            <View key={role.workHistoryId} style={styles.row}>
              <BodyText2 dark style={{ flex: 1 }}>
                {role.customPosition || role.role}
              </BodyText2>
              <BodyText2>
                {role.from} - {isPresent(role) ? strings.present : role.to}
              </BodyText2>
            </View>
          ))}
        </View>
      ))}
      <View style={styles.add}>
        <KelvoRoundRectButton keyword="add" text={strings.add_a_job} onPress={addJob} />
      </View>
    </View>
  );

const styles = StyleSheet.create({
  job: { gap: 8, marginHorizontal: 20, paddingVertical: 20 },
  line: { borderTopWidth: 1, borderTopColor: colors.separator },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  add: { paddingBottom: 20 },
});
