import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Tooltip } from "#/ui/tooltips/Tooltip";

type Props = PropsWithChildren<{ title: string; tooltip?: string }>;

/** The title of a field that always shows it, with what stands at its right. */
export const FieldTitle = ({ title, tooltip, children }: Props) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {tooltip ? <Tooltip label={tooltip} /> : null}
    <View style={{ flex: 1, minWidth: 10 }} />
    {children}
  </View>
);

type LinkProps = { children: string; onPress: () => void; accessibilityLabel?: string };

/** "EDIT" beside what is changed on another screen. */
export const FieldLink = ({ children, ...press }: LinkProps) => (
  <Pressable accessibilityRole="link" hitSlop={12} {...press}>
    <Text style={styles.link}>{children}</Text>
  </Pressable>
);

const semibold = { fontFamily: "ProximaNova-Semibold", fontSize: 14 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 20 },
  title: { ...semibold, color: "rgba(52, 52, 52, 0.6)" },
  link: { ...semibold, color: colors.basil },
});
