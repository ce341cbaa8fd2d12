/*
 * Frames its children as a modal dialog with a close button on a half-transparent ground. The
 * window is visible for as long as the card is mounted, and both the window and the button call
 * the same handler, so the caller has to unmount the card there.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { Window } from "#/ui/windows/Window";

type Props = PropsWithChildren<{ name: string; onRequestClose: () => void }>;

/** A white card in the middle of the dimmed screen. */
export const Card = ({ name, onRequestClose, children }: Props) => (
  <Window visible onRequestClose={onRequestClose}>
    <View style={styles.ground}>
      <View role="dialog" aria-label={name} accessibilityViewIsModal style={styles.card}>
        <CloseButton onPress={onRequestClose} />
        {children}
      </View>
    </View>
  </Window>
);

/**
 * The top padding equals the size of the close button, which leaves that strip free of the
 * children.
 */
const styles = StyleSheet.create({
  ground: {
    flex: 1,
    justifyContent: "center",
    padding: 20,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  card: {
    gap: 16,
    padding: 20,
    paddingTop: CLOSE_BUTTON_SIZE,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
});
