/*
 * Draws a bar with a heading, a logo before it if asked for, and a button for the order after it.
 * The bar sorts nothing itself: a press only calls the parent.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { OrderIcon } from "../icons/arrows";
import { Logo } from "../typography/Logo";
import { Caption } from "../typography/Typography";

/**
 * Both extras are left out unless their prop is given, so a plain title is enough.
 */
type Props = {
  title: string;
  /** The name of the house stands before the title. */
  hasLogo?: boolean;
  /** Shows the button that changes the order. */
  onPressOrder?: () => void;
};

/** The grey bar above a section of a profile. */
export const ProfileSectionHeaderNetwork = ({ title, hasLogo, onPressOrder }: Props) => (
  <View style={styles.bar}>
    {hasLogo ? <Logo color={colors.basil} size={15} /> : null}
    <Caption role="heading" color={colors.steel} style={styles.title}>
      {title}
    </Caption>
    {onPressOrder ? (
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={onPressOrder}
        style={({ pressed }) => [styles.order, pressed && { opacity: 0.2 }]}
      >
        <OrderIcon />
        <Caption>{strings.order}</Caption>
      </Pressable>
    ) : null}
  </View>
);

/**
 * The title takes the free width, so the button stands at the right end. The height is a minimum,
 * which lets the bar grow with larger text.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 47.5,
    paddingHorizontal: 20,
    backgroundColor: colors.porcelain,
  },
  title: { flex: 1 },
  order: { flexDirection: "row", alignItems: "center", gap: 6 },
});
