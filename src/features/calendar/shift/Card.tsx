/*
 * Lays a dialog over the whole window: a dimmed ground that centers a white card with scrolling
 * content, an optional foot and a close button. The window is visible for as long as `Card` is
 * mounted, so a parent closes it by no longer rendering it, usually in answer to `onRequestClose`.
 * Both the window and the close button call that same function.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { useRoom } from "#/ui/windows/AppArea";
import { Window } from "#/ui/windows/Window";

type Props = PropsWithChildren<{
  /** For screen readers: its title, as a rule. */
  name: string;
  onRequestClose: () => void;
  /** Below the content, which scrolls when the phone is too small for it. */
  foot?: ReactNode;
}>;

/** A white card in the middle of the dimmed screen. */
export const Card = (props: Props) => (
  <Window visible onRequestClose={props.onRequestClose}>
    <Content {...props} />
  </Window>
);

/**
 * Kept apart from `Card` so that `useRoom` is called beneath `Window` and not above it.
 */
function Content({ name, onRequestClose, foot, children }: Props) {
  const { paddingTop, paddingBottom } = useRoom();
  return (
    <View
      style={[
        styles.ground,
        { paddingTop: paddingTop + MARGIN, paddingBottom: paddingBottom + MARGIN },
      ]}
    >
      <View role="dialog" aria-label={name} accessibilityViewIsModal style={styles.card}>
        <FieldScrollView style={{ flexGrow: 0 }} contentContainerStyle={styles.content}>
          {children}
        </FieldScrollView>
        {foot}
        <CloseButton onPress={onRequestClose} />
      </View>
    </View>
  );
}

/**
 * Comes on top of the room above and below: with a `paddingTop` of 47 the card stays 67 from the
 * upper edge.
 */
const MARGIN = 20;

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    justifyContent: "center",
    paddingHorizontal: MARGIN,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  card: { flexShrink: 1, borderRadius: 6, backgroundColor: colors.white, overflow: "hidden" },
  content: { gap: 16, padding: 20, paddingTop: CLOSE_BUTTON_SIZE },
});
