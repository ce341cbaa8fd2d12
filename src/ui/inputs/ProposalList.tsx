/*
 * Shows proposals in a scrolling list and tells the surrounding form, through `RoomBelowField`,
 * how much room they take. The height is reported on each layout and set back to 0 when the list
 * goes. The parent owns the items: an empty array closes the list.
 */
import { type ReactNode, useContext, useEffect } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { KeepFocus } from "#/platform/inputs/KeepFocus";
import { useGrowingList } from "../hooks/useGrowingList";
import { RoomBelowField } from "../keyboard/FieldScrollView";

type Props<Item> = {
  items: readonly Item[];
  /**
   * Must differ for each item, as it becomes the React key.
   */
  getKey: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  onPick: (item: Item) => void;
  onLeave: () => void;
};

const ROWS_AT_ONCE = 10;

/** What a field proposes while somebody types. Its container needs `proposing` as style. */
export function ProposalList<Item>({ items, getKey, renderItem, onPick, onLeave }: Props<Item>) {
  const { rows, scroll } = useGrowingList(items, ROWS_AT_ONCE);
  const takeRoom = useContext(RoomBelowField);
  const isOpen = items.length > 0;
  // Only the cleanup matters: it gives the room back when the items run out or the field unmounts.
  // New items in an open list don't trigger it.
  useEffect(() => {
    if (isOpen) return () => takeRoom(0);
  }, [isOpen, takeRoom]);

  // Stands after the hooks, which React needs in the same order on every render.
  if (!isOpen) return null;
  return (
    <KeepFocus
      onLeave={onLeave}
      onLayout={({ nativeEvent }) => takeRoom(nativeEvent.layout.height)}
      style={styles.list}
    >
      <ScrollView {...scroll} keyboardShouldPersistTaps="always" nestedScrollEnabled>
        {rows.map((item) => (
          <Pressable
            key={getKey(item)}
            accessibilityRole="button"
            onPress={() => onPick(item)}
            style={styles.row}
          >
            {renderItem(item)}
          </Pressable>
        ))}
      </ScrollView>
    </KeepFocus>
  );
}

const isIOS = device.os === "ios";

/** On an iPhone the list floats above the fields that follow. */
export const proposing = isIOS ? { zIndex: 1 } : {};

/**
 * The 180 show three rows of 60, and the rest scrolls. Except on iOS the list stays in the flow
 * and pushes down what follows.
 */
const styles = StyleSheet.create({
  list: isIOS
    ? { position: "absolute", top: "100%", left: 0, right: 0, maxHeight: 180 }
    : { margin: 10, marginTop: 0, maxHeight: 180 },
  row: {
    minHeight: 60,
    paddingVertical: 4,
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: isIOS ? 20 : 10,
    backgroundColor: colors.porcelain,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
});
