import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CLOSE_BUTTON_SIZE, CloseButton } from "../buttons/CloseButton";
import { FieldScrollView } from "../keyboard/FieldScrollView";
import { useRoom } from "../windows/AppArea";
import { Window } from "../windows/Window";

type Props = PropsWithChildren<{
  /** For screen readers: its title, as a rule. */
  name: string;
  visible?: boolean;
  onRequestClose: () => void;
  /** Opposite the cross. */
  action?: ReactNode;
  /** Below the content, which scrolls when the phone is too small for it. */
  foot?: ReactNode;
}>;

/** A white sheet from below with a cross at its top. The app behind it is out of focus. */
export const Sheet = ({ visible = true, ...sheet }: Props) => (
  <Window slides blurs visible={visible} onRequestClose={sheet.onRequestClose}>
    <Content {...sheet} />
  </Window>
);

function Content({ name, onRequestClose, action, foot, children }: Props) {
  const { paddingTop, paddingBottom } = useRoom();
  return (
    <View style={[styles.ground, { paddingTop }]}>
      <View
        role="dialog"
        aria-label={name}
        accessibilityViewIsModal
        style={[styles.sheet, { paddingBottom }]}
      >
        <View style={styles.head}>
          <CloseButton align="left" onPress={onRequestClose} />
          {action}
        </View>
        <FieldScrollView
          style={styles.scroll}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </FieldScrollView>
        {foot}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "flex-end" },
  sheet: { flexShrink: 1, backgroundColor: colors.white },
  head: { minHeight: CLOSE_BUTTON_SIZE, alignItems: "flex-end" },
  scroll: { flexGrow: 0 },
  content: { padding: 20, paddingTop: 8 },
});
