/*
 * Shows the chosen contacts as tags in a wrapping, scrollable bar with a search field at the end.
 * The parent owns the choice and the text, while the one piece of state here is the marked tag. A
 * press marks or unmarks a tag, and Backspace in an empty field works on the tags too. Removals
 * from the bar go through `remove`, which clears the mark and tells the parent.
 */
import { useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { TextInput } from "#/platform/inputs/TextInput";
import { nameOf } from "#/shared/people/contacts/contactRows";
import type { DeviceContactRow } from "#/state/addressBook";
import { strings } from "#/strings/tableB";
import { SmallSearchIcon } from "#/ui/icons/actions";
import { TokenField } from "#/ui/inputs/choose/TokenField";

type Props = {
  chosen: readonly DeviceContactRow[];
  searchText: string;
  onChangeText: (text: string) => void;
  onRemove: (row: DeviceContactRow) => void;
};

/** A search field that begins with a tag for everybody who is chosen. */
export function ChosenContacts({ chosen, searchText, onChangeText, onRemove }: Props) {
  const bar = useRef<ScrollView>(null);
  // The field stays in sight, behind the last tag.
  const showField = () => bar.current?.scrollToEnd({ animated: false });
  // Null when no tag is marked. The row object itself is kept and compared by identity, so the
  // parent must keep passing the same objects.
  const [marked, setMarked] = useState<DeviceContactRow | null>(null);

  function remove(row: DeviceContactRow) {
    // A mark left on a removed row would make the next Backspace remove that row again instead of
    // marking the new last one.
    setMarked(null);
    onRemove(row);
  }

  /** The first time it marks the last one, and then it removes them. */
  function onBackspace() {
    // React Native reports the key before the text changes, so deleting the single letter of "a"
    // still finds text here and leaves the tags alone. With A and B chosen and no text, the first
    // press marks B, the second removes B, and the third marks A. With nobody chosen the mark
    // stays null.
    if (searchText) return;
    if (marked) remove(marked);
    else setMarked(chosen.at(-1) ?? null);
  }

  return (
    <ScrollView
      ref={bar}
      keyboardShouldPersistTaps="handled"
      onLayout={showField}
      onContentSizeChange={showField}
      style={styles.bar}
      contentContainerStyle={styles.tags}
    >
      <SmallSearchIcon />
      {chosen.map((row) => {
        const isMarked = row === marked;
        return (
          <Pressable
            key={row.recordID}
            onPress={() => {
              // The keyboard goes away with the press, and focusing the field again drops the
              // mark.
              setMarked(isMarked ? null : row);
              hideKeyboard();
            }}
            style={[styles.tag, isMarked && { borderColor: colors.basil }]}
          >
            <TokenField tag={nameOf(row)} onDelete={() => remove(row)} />
          </Pressable>
        );
      })}
      <TextInput
        accessibilityLabel={strings.search}
        placeholder={strings.search}
        placeholderTextColor={colors.steel}
        autoCorrect={false}
        value={searchText}
        onChangeText={onChangeText}
        onFocus={() => setMarked(null)}
        onKeyPress={({ nativeEvent }) => {
          if (nativeEvent.key === "Backspace") onBackspace();
        }}
        style={styles.input}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // About three rows, and less where the address book below would lose its last one.
  bar: {
    flexGrow: 0,
    flexShrink: 1,
    minHeight: 55,
    maxHeight: 150,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  tags: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
    minHeight: 55,
    paddingVertical: 6,
    paddingHorizontal: 20,
  },
  tag: { maxWidth: "100%", borderWidth: 1, borderRadius: 22, borderColor: colors.white },
  input: {
    flexGrow: 1,
    minWidth: 100,
    minHeight: 40,
    fontFamily: "ProximaNova-Regular",
    fontSize: 16,
    color: colors.chalkboard,
  },
});
