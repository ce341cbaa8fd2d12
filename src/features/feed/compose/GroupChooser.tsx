/*
 * Shows the chosen group in a small box that opens a list to pick another. The groups and the
 * choice belong to the caller's `useGroups`; only whether the list is open is kept here. A row
 * counts as selected when it is the very same object as `groups.chosen`, so an equal copy would
 * not be marked.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { useAct } from "#/ui/hooks/useAct";
import { DropdownTriangleIcon } from "#/ui/icons/feed";
import { oneLine } from "#/ui/typography/oneLine";
import { Caption } from "#/ui/typography/Typography";
import { ButtonText } from "../kit/ButtonText";
import { SelectionModalWithHeader } from "../kit/SelectionModalWithHeader";
import type { useGroups } from "./useGroups";

/** Where the post will stand. */
export function GroupChooser({ groups }: { groups: ReturnType<typeof useGroups> }) {
  const [isOpen, setIsOpen] = useState(false);
  // The callback has nothing to do, since the rows are read from `groups.groups` on each render.
  const more = useAct(groups.loadMore, () => {});
  // Also what a screen reader says for the box, so it hears the current choice.
  const name = groups.chosen?.displayName ?? strings.choose_a_group;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        hitSlop={8}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.box, pressed && { opacity: 0.2 }]}
      >
        <Caption color={colors.chalkboard} numberOfLines={oneLine()} style={{ flexShrink: 1 }}>
          {name}
        </Caption>
        <DropdownTriangleIcon />
      </Pressable>
      <SelectionModalWithHeader
        selectionModalVisible={isOpen}
        closeSelectionModal={() => setIsOpen(false)}
        title={strings.select_a_group_to_post_to}
        dataFormatted={groups.groups}
        isSelected={(group) => group === groups.chosen}
        onSelect={(group) => {
          groups.choose(group);
          setIsOpen(false);
        }}
      >
        {groups.isAll ? null : (
          <View style={styles.more}>
            <ButtonText title={strings.show_more_groups} shouldShowDownArrow onPress={more.run} />
          </View>
        )}
      </SelectionModalWithHeader>
    </>
  );
}

/**
 * A long name may shrink the box's text but not push the triangle out, and the box itself doesn't
 * get narrower than 200.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    minWidth: 200,
    flexShrink: 1,
    minHeight: 28,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.smoke,
    borderRadius: 3,
  },
  more: { paddingVertical: 15 },
});
