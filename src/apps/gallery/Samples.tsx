/*
 * Lays out gallery pages as a scrolling column of captioned samples. Taps persist when handled, so
 * a button works on the first press while the keyboard is open, instead of that press only closing
 * it.
 */
import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";

/** A page of samples that scrolls. */
export const Samples = ({ children }: PropsWithChildren) => (
  <ScrollView contentContainerStyle={styles.samples} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

/** One widget in one state. */
export const Sample = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <View>
    <Text style={styles.name}>{name}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  samples: { gap: 16, padding: 12, paddingBottom: 40 },
  name: { marginBottom: 4, fontSize: 11, color: colors.plum },
});
