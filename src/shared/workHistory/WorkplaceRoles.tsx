/*
 * Shows one workplace with an edit control and, below it, a line for each role with its title and
 * months. Nothing is changed here: onEdit takes no arguments, so the parent has to bind it to the
 * right workplace.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { EXTERNAL_ROLE_IDS } from "#/domain/constants/profile";
import { isPresent } from "#/domain/profile/workHistory";
import type { ExperienceEntry } from "#/domain/records/signUp";
import { strings } from "#/strings/tableA";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { BodyText2, Header2 } from "#/ui/typography/Typography";

type Props = {
  /**
   * Its roles may be unsaved: one without an id gets its position as key, such as "new 0" for the
   * first. An "other" role shows its own title, or the plain role name while that is empty.
   */
  workplace: ExperienceEntry;
  /** Above it, where another one stands. */
  hasLine: boolean;
  onEdit: () => void;
};

/** What a worker did at one place, and when. */
export const WorkplaceRoles = ({ workplace: { location, roles }, hasLine, onEdit }: Props) => (
  <View style={[styles.workplace, hasLine && styles.line]}>
    <View style={styles.row}>
      <Header2 style={{ flexShrink: 1 }}>{location.name}</Header2>
      <EditComponent name={`${strings.edit} ${location.name}`} onPress={onEdit} />
    </View>
    {roles.map((role, index) => (
      // Only the servers give out ids.
      <View key={role.workHistoryId ?? `new ${index}`} style={styles.row}>
        <BodyText2 dark style={{ flex: 1 }}>
          {(role.roleId === EXTERNAL_ROLE_IDS.OTHER && role.customPosition) || role.role}
        </BodyText2>
        <BodyText2>
          {role.from} - {isPresent(role) ? strings.present : role.to}
        </BodyText2>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  workplace: { gap: 8, paddingVertical: 20 },
  line: { borderTopWidth: 1, borderTopColor: colors.separator },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
