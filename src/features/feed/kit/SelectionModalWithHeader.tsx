/*
 * Shows a page in a sliding window where one entry of a list is picked, drawn as a group of radio
 * buttons. The page keeps no selection of its own: it asks the caller about each row through
 * isSelected, and a tap hands the entry back through onSelect. The mark therefore moves only when
 * the caller renders again with a changed answer. The close button and the window's own request
 * both end in closeSelectionModal.
 */
import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { Divider } from "#/ui/typography/Divider";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { SafeArea } from "#/ui/windows/SafeArea";
import { Window } from "#/ui/windows/Window";

/**
 * The least an entry must look like. Callers may pass richer records, and onSelect gives back the
 * very entry they passed, with its further fields. A null or missing text leaves its line of the
 * row without words.
 */
type Choice = { displayName?: string | null; description?: string | null };

type Props<C> = {
  selectionModalVisible: boolean;
  closeSelectionModal: () => void;
  title: string;
  /**
   * Rows are keyed by their place, so entries need no id and two may bear the same name. A row
   * must go on holding no state, or that state would stay at its place when the entries are
   * reordered.
   */
  dataFormatted: readonly C[];
  /** The caller closes the page. */
  onSelect: (choice: C) => void;
  /**
   * Runs for each entry on each render, so it should be cheap. That a single row is on is up to
   * the caller: if this holds for two entries, both are marked.
   */
  isSelected: (choice: C) => boolean;
  /** Below the last choice. */
  children?: ReactNode;
};

/** A page on which one thing of a list is chosen. */
export const SelectionModalWithHeader = <C extends Choice>({
  selectionModalVisible,
  closeSelectionModal,
  title,
  dataFormatted,
  onSelect,
  isSelected,
  children,
}: Props<C>) => (
  <Window slides visible={selectionModalVisible} onRequestClose={closeSelectionModal}>
    <SafeArea>
      <View style={styles.page} role="dialog" aria-label={title} accessibilityViewIsModal>
        <View style={styles.head}>
          <CloseButton align="left" onPress={closeSelectionModal} />
        </View>
        <Header3 bold role="heading" style={styles.title}>
          {title}
        </Header3>
        <Divider />
        <ScrollView role="radiogroup" aria-label={title}>
          {dataFormatted.map((choice, index) => {
            const isOn = isSelected(choice);
            const color = isOn ? colors.basil : colors.smoke;
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep nothing.
              <View key={index}>
                <Pressable
                  role="radio"
                  aria-checked={isOn}
                  onPress={() => onSelect(choice)}
                  style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
                >
                  <View style={{ flex: 1 }}>
                    <BodyText1 bold>{choice.displayName}</BodyText1>
                    <BodyText1>{choice.description}</BodyText1>
                  </View>
                  <RadioCircle
                    size={20}
                    border={2}
                    innerColor={color}
                    outerColor={color}
                    isOn={isOn}
                  />
                </Pressable>
                <Divider />
              </View>
            );
          })}
          {children}
        </ScrollView>
      </View>
    </SafeArea>
  </Window>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingVertical: 20 },
  head: { minHeight: CLOSE_BUTTON_SIZE },
  title: { marginBottom: 20, paddingHorizontal: 20, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 15, padding: 20 },
});
