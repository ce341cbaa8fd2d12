/*
 * Draws a pressable line with an optional icon, one or two texts and an optional end piece. The
 * subtitle decides the look: with it the title becomes a header and the row gets taller and a line
 * below.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText1, BodyText2, Header2 } from "../typography/Typography";

/**
 * An empty subtitle counts as none.
 */
type Props = {
  title: string;
  /** A row with more to say is larger. */
  subtitle?: string;
  icon?: ReactNode;
  /** At the right, such as an arrow. */
  end?: ReactNode;
  onPress: () => void;
};

/** A line of a menu. */
export const MenuRow = ({ title, subtitle, icon, end, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={onPress}
    style={({ pressed }) => [styles.row, subtitle ? styles.large : null, pressed && styles.pressed]}
  >
    {icon}
    <View style={styles.texts}>
      {subtitle ? <Header2>{title}</Header2> : <BodyText1 dark>{title}</BodyText1>}
      {subtitle ? <BodyText2>{subtitle}</BodyText2> : null}
    </View>
    {end}
  </Pressable>
);

/**
 * `large` comes after `row` in the style list, so its height of 80 replaces the 48. `texts` fills
 * the width between icon and end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  large: {
    minHeight: 80,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  pressed: { opacity: 0.4 },
  texts: { flex: 1, gap: 4 },
});
