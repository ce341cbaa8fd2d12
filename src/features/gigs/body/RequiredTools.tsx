/*
 * Lists the tools that toolsFor picks for one role out of the equipment of the approved roles in
 * the store. Each label is looked up by the code of the equipment record; when that record or its
 * text is absent, the name that came with the tool is shown.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useWorkerState } from "#/state/hooks";
import { toolsFor } from "#/state/worker/account/roles";
import { strings } from "#/strings/tableA";
import { DetailSection } from "#/ui/lists/DetailSection";
import { Caption } from "#/ui/typography/Typography";

/** What the worker brings along. */
export function RequiredTools({ role }: { role: number }) {
  const all = useWorkerState((state) => state.approvedRolesEquipment);
  const equipments = useWorkerState(({ entities }) => entities.equipments);
  const tools = toolsFor(role, all);
  // Without tools the title would stand above an empty section. The hooks have already run here,
  // so their order stays the same.
  if (tools.length === 0) return null;
  return (
    <DetailSection title={strings.required_tools}>
      <View style={styles.tools}>
        {tools.map(({ equipment, equipmentName }) => (
          <View key={equipment} style={styles.tool}>
            <Caption color={colors.chalkboard}>
              {strings.ofCode(equipments[equipment]?.code) ?? equipmentName}
            </Caption>
          </View>
        ))}
      </View>
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  tool: { paddingVertical: 6, paddingHorizontal: 10, backgroundColor: colors.porcelain },
});
