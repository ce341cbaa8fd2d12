/*
 * Presents the address book in a sliding window where one person can be searched for, marked and
 * confirmed. The contacts come from the worker store, while the search text and the choice live in
 * `Page`. Pressing a row only marks it; the parent hears of it through `onSubmit` once the button
 * at the bottom is pressed.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import { TextInput } from "#/platform/inputs/TextInput";
import type { DeviceContactRow } from "#/state/addressBook";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { SmallSearchIcon } from "#/ui/icons/actions";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText2 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import { ContactRows } from "./ContactRows";

/**
 * There is no `visible` here: the window is open for as long as the parent renders it, so the
 * parent has to remove it after either callback.
 */
type Props = { onRequestClose: () => void; onSubmit: (row: DeviceContactRow) => void };

/** The whole address book, from which one person is chosen. Draw it while it is open. */
export const ContactListModal = (props: Props) => (
  <Window visible slides onRequestClose={props.onRequestClose}>
    <Page {...props} />
  </Window>
);

function Page({ onRequestClose, onSubmit }: Props) {
  const contacts = useWorkerState(({ addressBook }) => addressBook.contacts);
  // Null until somebody is marked, and the button is drawn only then, so `onSubmit` gets a real
  // row. Changing the search text leaves the choice as it is.
  const [selected, setSelected] = useState<DeviceContactRow | null>(null);
  const [searchText, setSearchText] = useState("");

  // `ContactRows` takes a list of chosen rows, so the single choice is wrapped in an array.
  // Pressing the marked row again clears it, and pressing another one replaces it.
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
      <ContactRows
        role="radio"
        contacts={contacts}
        searchText={searchText}
        selected={selected ? [selected] : []}
        onPress={(row) => setSelected(row === selected ? null : row)}
      />
      {selected ? (
        <ActionButtonView title={strings.done} onPress={() => onSubmit(selected)} />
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
});
