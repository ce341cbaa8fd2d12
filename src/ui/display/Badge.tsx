import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Caption } from "../typography/Typography";

type Props = {
  badgeNumber?: number | null;
  /** Moves it, where the icon beneath needs that. */
  style?: StyleProp<ViewStyle>;
};

/** How many things wait, over the corner of an icon. It shows nothing for none. */
export function Badge({ badgeNumber, style }: Props) {
  if (!badgeNumber) return null;
  const width = badgeNumber > 99 ? 26 : badgeNumber > 9 ? 22 : 18;
  return (
    <View pointerEvents="none" style={[styles.corner, style]}>
      <View style={[styles.pill, { width }]}>
        <Caption maxFontSizeMultiplier={1} color={colors.white} style={styles.count}>
          {badgeNumber > 99 ? "99+" : badgeNumber}
        </Caption>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: "absolute",
    top: -2,
    right: 7,
    width: 40,
    height: 18,
    alignItems: "flex-end",
  },
  pill: { height: 18, borderRadius: 9, backgroundColor: colors.pomodoro },
  count: { lineHeight: 18, textAlign: "center" },
});
