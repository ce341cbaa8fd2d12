/*
 * Lays out a label and its value side by side, above a separator line. A plain string is wrapped
 * in RightText, and other children are shown as they come.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText1 } from "#/ui/typography/Typography";

/** One fact of the order: its name at the left, and what was chosen at the right. */
export const SummaryRow = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View style={styles.row}>
    <BodyText1 style={{ flexShrink: 1 }}>{label}</BodyText1>
    <View style={styles.value}>
      {typeof children === "string" ? <RightText>{children}</RightText> : children}
    </View>
  </View>
);

/**
 * Takes a single string, so callers join their parts in a template first.
 */
export const RightText = ({ children }: { children: string }) => (
  <BodyText1 dark style={{ textAlign: "right" }}>
    {children}
  </BodyText1>
);

/**
 * The value keeps at least half of the row, and a long label shrinks to make room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  value: { flex: 1, gap: 4, minWidth: "50%" },
});
