/*
 * Lays out one line of a filter form, with the title at the left and the control it is given as a
 * child at the right.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";

/** A title with what switches it at the right. */
export const FilterRow = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * The title takes all the width that is left, which pushes the control to the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 46,
    marginBottom: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.separator,
  },
  title: { flex: 1, fontFamily: "ProximaNova-Regular", fontSize: 18, color: colors.blackTitle },
});
