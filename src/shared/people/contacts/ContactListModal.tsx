import { useMemo, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_HEIGHT, ModalStyle } from "#/domain/constants/sizes";
import { TextInput } from "#/platform/inputs/TextInput";
import type { DeviceContactRow } from "#/state/addressBook";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { SmallSearchIcon } from "#/ui/icons/actions";
import { SelectedIcon, UnselectedIcon } from "#/ui/icons/marks";
import { ChooseList } from "#/ui/inputs/choose/ChooseList";
import { KeyboardPlaceholder } from "#/ui/keyboard/KeyboardPlaceholder";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import { nameOf } from "./contactRows";

type Props = { onRequestClose: () => void; onSubmit: (row: DeviceContactRow) => void };

/** The whole address book, from which one person is chosen. Draw it while it is open. */
export const ContactListModal = (props: Props) => (
  <Window visible slides onRequestClose={props.onRequestClose}>
    <Page {...props} />
  </Window>
);

function Page({ onRequestClose, onSubmit }: Props) {
  const contacts = useWorkerState(({ addressBook }) => addressBook.contacts);
  const [selected, setSelected] = useState<DeviceContactRow | null>(null);
  const [searchText, setSearchText] = useState("");
  const people = useMemo(
    () =>
      contacts
        .map((row) => ({ row, name: nameOf(row), type: row.givenName.charAt(0) }))
        .sort((one, other) => one.type.charCodeAt(0) - other.type.charCodeAt(0)),
    [contacts],
  );

  return (
    <View style={[ModalStyle.container, styles.page]}>
      <PresentedNavigationBar
        showClose
        title={strings.reference}
        onPressLeft={onRequestClose}
        style={{ borderBottomWidth: 0 }}
      />
      <BodyText2 style={styles.hint}>{strings.select_reference_from_your_contact}</BodyText2>
      <View style={styles.search}>
        <SmallSearchIcon />
        <TextInput
          accessibilityLabel={strings.search}
          placeholder={strings.search}
          placeholderTextColor={colors.steel}
          autoCorrect={false}
          value={searchText}
          onChangeText={setSearchText}
          style={styles.input}
        />
      </View>
      {people.length === 0 ? (
        <View style={styles.empty}>
          <Header2>{strings.no_contacts}</Header2>
          <BodyText1 style={{ textAlign: "center" }}>{strings.please_make_sure_allow}</BodyText1>
        </View>
      ) : (
        <ChooseList
          values={people}
          searchText={searchText}
          selected={undefined}
          onPick={() => {}}
          showSectionHeader
          customRenderRow={({ row }) => {
            const isSelected = row === selected;
            return (
              <Pressable
                role="radio"
                aria-checked={isSelected}
                onPress={() => setSelected(isSelected ? null : row)}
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
      )}
      {selected ? (
        <KeyboardPlaceholder>
          <KelvoButton style={styles.done} onPress={() => onSubmit(selected)}>
            {strings.done}
          </KelvoButton>
        </KeyboardPlaceholder>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  hint: { textAlign: "center" },
  search: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 55,
    paddingHorizontal: 20,
  },
  input: { flex: 1, fontFamily: "ProximaNova-Regular", fontSize: 16, color: colors.chalkboard },
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 40 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 70,
    paddingHorizontal: 20,
  },
  done: { minHeight: ACTION_BUTTON_HEIGHT },
});
