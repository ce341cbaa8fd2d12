/*
 * Lists the workplaces, each with a way to edit it, and ends with a button to add another. Without
 * any workplace the whole section is left out, heading and button included.
 */
import { StyleSheet, View } from "react-native";
import type { ExperienceEntry } from "#/domain/records/signUp";
import { WorkplaceRoles } from "#/shared/workHistory/WorkplaceRoles";
import { strings } from "#/strings/tableA";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";

type Props = {
  /**
   * The position in this list is what editJob hands to the AddJob screen. Sorting or filtering the
   * list in here would make the button open a different workplace.
   */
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
      <View style={{ marginHorizontal: 20 }}>
        {jobs.map((workplace, index) => (
          <WorkplaceRoles
            key={workplace.roles[0]?.workHistoryId}
            workplace={workplace}
            hasLine={index > 0}
            onEdit={() => editJob(index)}
          />
        ))}
      </View>
      <View style={styles.add}>
        <KelvoRoundRectButton keyword="add" text={strings.add_a_job} onPress={addJob} />
      </View>
    </View>
  );

/**
 * The rows have a side margin of 20, but the button lies outside that block and needs only its
 * space below.
 */
const styles = StyleSheet.create({ add: { paddingBottom: 20 } });
