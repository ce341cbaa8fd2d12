/*
 * Draws tools as a wrapping grid of checkboxes. ToolViews finds the code of each tool in the store
 * and picks its caption, and ToolView draws one tile from that. The selection belongs to the
 * parent: a press reports the tool's number, and the tile changes only once selected does.
 */
import { PixelRatio, Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useWorkerState } from "#/state/hooks";
import type { ApprovedRoleEquipment } from "#/state/worker/account/roles";
import { strings } from "#/strings/tableA";
import { ToolIcons } from "#/ui/icons/keyed/ToolIcons";
import { SmallGreenCheckIcon } from "#/ui/icons/marks";
import { BodyText2 } from "#/ui/typography/Typography";

type Tool = Pick<ApprovedRoleEquipment, "equipment" | "equipmentName">;

type Props = {
  tools: readonly Tool[];
  /** The ones that the worker has. */
  selected: readonly number[];
  /**
   * Gets the same number for ticking and unticking, so the caller has to tell from selected which
   * one it is.
   */
  onPress: (equipment: number) => void;
};

/** Tools to tick off. */
export function ToolViews({ tools, selected, onPress }: Props) {
  const types = useWorkerState(({ entities }) => entities.equipments);
  return (
    <View style={styles.tools}>
      {tools.map(({ equipment, equipmentName }) => {
        // The store may not hold this type. The code is then undefined, and equipmentName is the
        // caption unless strings.ofCode still finds one.
        const code = types[equipment]?.code;
        return (
          <ToolView
            key={equipment}
            code={code}
            title={strings.ofCode(code) ?? equipmentName}
            isSelected={selected.includes(equipment)}
            onPress={() => onPress(equipment)}
          />
        );
      })}
    </View>
  );
}

type ToolProps = { code?: string; title: string; isSelected: boolean; onPress: () => void };

function ToolView({ code = "", title, isSelected, onPress }: ToolProps) {
  // Not every tool has a drawing.
  const Icon = ToolIcons[code];
  // Later styles win, so a selected tile swaps its whisper border for basil. The border is 2 wide
  // either way, and the check is positioned absolutely, so ticking a tool moves nothing in the
  // grid.
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={title}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tool,
        // Whether they have one line or two, the captions begin at the same height.
        Icon && { justifyContent: "flex-start" },
        isSelected && { borderColor: colors.basil },
        pressed && { opacity: 0.2 },
      ]}
    >
      {Icon ? (
        <View style={styles.icon}>
          <Icon />
        </View>
      ) : null}
      <BodyText2 style={{ alignSelf: "stretch", textAlign: "center" }}>{title}</BodyText2>
      {isSelected ? (
        <View style={styles.check}>
          <SmallGreenCheckIcon />
        </View>
      ) : null}
    </Pressable>
  );
}

/**
 * A tile widens with the font scale, which is read once as the module loads: at 1.5 it is 151.5
 * wide, and maxWidth holds it within the row. The check's offsets of -2 put it over the border,
 * since they count from the border's inner edge.
 */
const styles = StyleSheet.create({
  tools: {
    alignSelf: "stretch",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: 8,
  },
  tool: {
    // The longest word fits in, and three of them beside each other into a dialog.
    width: 101 * PixelRatio.getFontScale(),
    maxWidth: "100%",
    minHeight: 120,
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    paddingVertical: 12,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.whisper,
  },
  icon: { height: 54, justifyContent: "center" },
  check: { position: "absolute", top: -2, right: -2 },
});
