/*
 * Lists the given roles with picture, name and description, and lets a press on a row choose that
 * role. Nothing is kept here: the parent controls whether the list is visible and learns of a
 * choice through onChange.
 */
import { Pressable, StyleSheet, View } from "react-native";
import type { Role } from "#/domain/records/types";
import { roleDescription } from "#/domain/roles/roles";
import { RolePicture } from "#/shared/roles/RolePicture";
import { KelvoModal } from "#/ui/modals/KelvoModal";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";

type Props = {
  visible: boolean;
  /**
   * The value of a role serves as its key, so it must not occur twice.
   */
  roles: readonly Role[];
  onRequestClose: () => void;
  /**
   * Gets the whole role. A choice does not call onRequestClose as well, so whoever handles it also
   * has to hide the modal.
   */
  onChange: (role: Role) => void;
};

/** Tells what a Pro of each role does. */
export const RolesDescriptionModal = ({ visible, roles, onRequestClose, onChange }: Props) => (
  <KelvoModal
    visible={visible}
    headerTitle="ROLES INFO"
    button={null}
    onRequestClose={onRequestClose}
  >
    {roles.map((role) => (
      <Pressable
        key={role.value}
        accessibilityRole="button"
        onPress={() => onChange(role)}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
      >
        <RolePicture role={role.value} />
        <View style={styles.texts}>
          <BodyText1 bold numberOfLines={oneLine()}>
            {role.name}
          </BodyText1>
          <BodyText2 dark>{roleDescription(role.value)}</BodyText2>
        </View>
      </Pressable>
    ))}
  </KelvoModal>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, padding: 17 },
  texts: { flex: 1, gap: 3 },
});
