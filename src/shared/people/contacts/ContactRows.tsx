/*
 * Lists address book rows under section headers, each with a mark that shows whether it is chosen.
 * The choice belongs to the parent, which passes `selected` and changes it on `onPress`; this
 * component only draws it. With no contacts at all, a hint about the permission appears instead.
 */
import { useMemo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { DeviceContactRow } from "#/state/addressBook";
import { strings } from "#/strings/tableB";
import { SelectedIcon, UnselectedIcon } from "#/ui/icons/marks";
import { ChooseList } from "#/ui/inputs/choose/ChooseList";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { nameOf } from "./contactRows";

type Props = {
  contacts: readonly DeviceContactRow[];
  searchText: string;
  /** Whether one or several can be chosen. */
  role: "radio" | "checkbox";
  selected: readonly DeviceContactRow[];
  onPress: (row: DeviceContactRow) => void;
};

/** The address book under its first letters, or why there is none. */
export function ContactRows({ contacts, searchText, role, selected, onPress }: Props) {
  // `map` makes a new array, so sorting leaves the contacts of the store untouched. The order goes
  // by the character code of the first letter, so "Z" (90) stands before "a" (97), and people with
  // the same letter keep their order.
  const people = useMemo(
    () =>
      contacts
        .map((row) => ({ row, name: nameOf(row), type: row.givenName.charAt(0) }))
        .sort((one, other) => one.type.charCodeAt(0) - other.type.charCodeAt(0)),
    [contacts],
  );
  if (people.length === 0) {
    return (
      <View style={styles.empty}>
        <Header2>{strings.no_contacts}</Header2>
        <BodyText1 style={{ textAlign: "center" }}>{strings.please_make_sure_allow}</BodyText1>
      </View>
    );
  }
  // `ChooseList` gets no selection and an empty `onPick`, because each row drawn here has its own
  // press handler and mark.
  return (
    <ChooseList
      values={people}
      searchText={searchText}
      selected={undefined}
      onPick={() => {}}
      showSectionHeader
      customRenderRow={({ row }) => {
        // Compared by `recordID`, so a chosen row is still marked when it is another object with
        // the same content.
        const isSelected = selected.some(({ recordID }) => recordID === row.recordID);
        return (
          <Pressable
            role={role}
            aria-checked={isSelected}
            onPress={() => onPress(row)}
            style={styles.row}
          >
            {isSelected ? <SelectedIcon /> : <UnselectedIcon />}
            <View style={{ flex: 1 }}>
              <BodyText1 dark>{nameOf(row)}</BodyText1>
              <BodyText2 numberOfLines={1}>{row.number}</BodyText2>
            </View>
          </Pressable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 40 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 70,
    paddingHorizontal: 20,
  },
});
