/*
 * Wraps any content in a modal with a close button at the top and one button to acknowledge it.
 * Both call the same onRequestClose, as does the modal's own request to close. The sheet keeps no
 * state, so it goes away only when the parent changes visible.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableA";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { KelvoModal } from "#/ui/modals/KelvoModal";

export type ExplainerProps = {
  visible: boolean;
  liesAboveAll?: boolean;
  onRequestClose: () => void;
};

/** A sheet that only wants to be read. */
export function Explainer({
  name,
  onRequestClose,
  children,
  ...window
}: PropsWithChildren<ExplainerProps & { name: string }>) {
  // What is left in window, visible and liesAboveAll, passes to the modal unchanged.
  return (
    <KelvoModal
      blurs
      headerTitle={name}
      onRequestClose={onRequestClose}
      {...window}
      header={
        <View style={styles.header}>
          <CloseButton align="left" onPress={onRequestClose} />
        </View>
      }
      actionButtonTitle={strings.got_it}
      onSubmit={onRequestClose}
    >
      <View style={styles.content}>{children}</View>
    </KelvoModal>
  );
}

const styles = StyleSheet.create({
  header: { height: CLOSE_BUTTON_SIZE, marginTop: 8 },
  content: { paddingHorizontal: 20, paddingBottom: 20 },
});
