/*
 * Draws items as a list of radio rows, after `getSections` has filtered, sorted and grouped them.
 * The list keeps no choice of its own: a press goes up through `onPick`, and the mark comes back
 * down through `selected`. Rows, section headers and separators can each be replaced by the
 * caller.
 */
import { memo, type ReactNode, useMemo } from "react";
import { Pressable, SectionList, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CheckMark } from "../../icons/marks";
import { useKeyboardLift } from "../../keyboard/useKeyboardLift";
import { BodyText1, Caption } from "../../typography/Typography";
import { type ChooseWidgetItem, getSections, isChoice } from "./items";

export type ListProps<Item extends ChooseWidgetItem> = {
  /**
   * The sections are computed again whenever this is a new array, even with the same items in it.
   */
  values: readonly Item[];
  searchText: string;
  selected: Item | undefined;
  onPick: (item: Item) => void;
  orderByName?: boolean;
  /**
   * Without it all rows stand in one section with an empty title, and no header is drawn.
   */
  showSectionHeader?: boolean;
  showPhone?: boolean;
  /** A row of its own kind also takes its presses itself. */
  customRenderRow?: (item: Item) => ReactNode;
  /**
   * Gets the rows left after the search, and the `type` they share, which is an empty text for
   * rows without one.
   */
  customRenderSectionHeader?: (items: readonly Item[], type: string) => ReactNode;
  /** Between two rows. */
  customRenderSeparator?: () => ReactNode;
};

export function ChooseList<Item extends ChooseWidgetItem>({
  values,
  searchText,
  selected,
  onPick,
  orderByName = false,
  showSectionHeader = false,
  showPhone = false,
  customRenderRow,
  customRenderSectionHeader: renderSectionHeader = (_items, title) => (
    <SectionHeader title={title} />
  ),
  customRenderSeparator: renderSeparator = () => <View style={styles.separator} />,
}: ListProps<Item>) {
  const lift = useKeyboardLift();
  // A pick changes only `selected`, so marking a row doesn't filter and sort the whole list again.
  const sections = useMemo(
    () => getSections(values, { searchText, orderByName, showSectionHeader }),
    [values, searchText, orderByName, showSectionHeader],
  );
  // The value or id of `selected` decides before its name does: with ids 1 and 2 under one name,
  // choosing 2 marks only the second row.
  const renderRow = (item: Item) => (
    <Row
      item={item}
      showPhone={showPhone}
      isSelected={selected !== undefined && isChoice(selected, item)}
      onPick={onPick}
    />
  );
  // Keys are positions, because ids and values are optional and names can repeat. Separators stand
  // only between the rows of a section: of three rows, those at index 0 and 1 are followed by one,
  // and the last isn't.
  return (
    <SectionList
      // What is found begins at the top, however far down the reader was.
      key={searchText}
      role="radiogroup"
      sections={sections}
      keyExtractor={(_item, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: lift }}
      style={styles.list}
      renderSectionHeader={
        showSectionHeader
          ? ({ section: { title, data } }) => <>{renderSectionHeader(data, title)}</>
          : undefined
      }
      renderItem={({ item, index, section }) => (
        <>
          {(customRenderRow ?? renderRow)(item)}
          {index < section.data.length - 1 ? renderSeparator() : null}
        </>
      )}
    />
  );
}

const SectionHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Caption color={colors.chalkboard}>{title}</Caption>
  </View>
);

/**
 * `memo` compares these one by one, by identity. A row is skipped only while `item` and `onPick`
 * stay the same objects, so an `onPick` made anew at each render would draw all rows in sight
 * again.
 */
type RowProps<Item> = {
  item: Item;
  showPhone: boolean;
  isSelected: boolean;
  onPick: (item: Item) => void;
};

/** Long lists scroll smoothly only where the rows in sight aren't drawn again with each new one. */
const Row = memo(function Row<Item extends ChooseWidgetItem>({
  item,
  showPhone,
  isSelected,
  onPick,
}: RowProps<Item>) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => onPick(item)}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.8 }]}
    >
      <BodyText1 bold={isSelected} style={styles.text}>
        {item.name}
        {showPhone && item.phone ? <Text style={styles.phone}>{` ${item.phone}`}</Text> : null}
      </BodyText1>
      {isSelected ? <CheckMark /> : null}
    </Pressable>
  );
}) as <Item extends ChooseWidgetItem>(props: RowProps<Item>) => ReactNode;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  header: { paddingHorizontal: 20, paddingVertical: 8, backgroundColor: colors.porcelain },
  separator: { height: 1, marginHorizontal: 36, backgroundColor: colors.separator },
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: 36,
    paddingVertical: 15,
  },
  text: { flex: 1, paddingRight: 20 },
  phone: {
    fontFamily: "ProximaNova-Regular",
    fontSize: 16,
    color: "rgba(52, 52, 52, 0.58)",
  },
});
