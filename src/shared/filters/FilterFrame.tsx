/*
 * Lays out one filter screen: a Sheet with CLEAR as its action, DONE at its foot, and the header
 * above the filter's own controls. It holds no state and saves nothing itself; the caller passes
 * in what each button does. Closing the sheet calls onRequestClose and neither of the other two.
 */
import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { Sheet } from "#/ui/modals/Sheet";
import { Caption } from "#/ui/typography/Typography";

type Props = PropsWithChildren<{
  title: string;
  subtitle?: string;
  onClear: () => void;
  onDone: () => void;
  onRequestClose: () => void;
}>;

/** The frame of every filter. Only DONE and CLEAR save. */
export const FilterFrame = ({
  title,
  subtitle,
  onClear,
  onDone,
  onRequestClose,
  children,
}: Props) => (
  <Sheet
    name={title}
    onRequestClose={onRequestClose}
    action={
      <Pressable accessibilityRole="button" onPress={onClear} style={styles.clear}>
        <Caption color={colors.basil} style={{ fontSize: 14 }}>
          {strings.clear}
        </Caption>
      </Pressable>
    }
    foot={<ActionButtonView fixed title={strings.done} onPress={onDone} />}
  >
    <SectionHeader title={title} subtitle={subtitle} />
    {children}
  </Sheet>
);

/**
 * The text is small, so minHeight and padding give CLEAR a larger area to press.
 */
const styles = StyleSheet.create({
  clear: { minHeight: 44, justifyContent: "center", paddingHorizontal: 20 },
});
