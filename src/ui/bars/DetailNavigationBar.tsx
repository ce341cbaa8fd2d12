/*
 * Lays out a row: the back button, the title over the subtitle, and whatever the caller passes as
 * children. The texts take all the width that is left, which pushes the children to the right
 * edge. Both texts share the limit in `inBar`, which is exported so that other text can keep to
 * it.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { GIG_DETAILS_NAV_BAR_HEIGHT } from "#/domain/constants/sizes";
import { strings } from "#/strings/tableA";
import { BackArrow } from "../icons/arrows";

type Props = {
  /**
   * Undefined and "" both draw nothing. The conditions end in null because `&&` would leave an
   * empty string directly in a View, where React Native allows no text.
   */
  title?: string;
  /** When it is. */
  subtitle?: string;
  onBack: () => void;
  /** At the right. */
  children?: ReactNode;
};

/** Large text has its place below the bar. */
export const inBar = { maxFontSizeMultiplier: 1.3 };

/** The bar above one gig or job: what it is, and when. */
export const DetailNavigationBar = ({ title, subtitle, onBack, children }: Props) => (
  <View style={styles.bar}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={strings.back}
      onPress={onBack}
      style={styles.back}
    >
      <BackArrow color={colors.chalkboard} />
    </Pressable>
    <View style={{ flex: 1 }}>
      {title ? (
        <Text role="heading" numberOfLines={1} {...inBar} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text {...inBar} style={styles.times}>
          {subtitle}
        </Text>
      ) : null}
    </View>
    {children}
  </View>
);

/**
 * A minimum height lets the bar grow with enlarged text, up to 16 × 1.3 = 20.8 for the title. The
 * back button stretches over that height, and as the bar has no padding at the left, it can be
 * pressed right up to the edge.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: GIG_DETAILS_NAV_BAR_HEIGHT,
    paddingVertical: 4,
    paddingRight: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.porcelain,
  },
  back: {
    width: 44,
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
  },
  title: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 16,
    color: colors.chalkboard,
  },
  times: {
    fontFamily: "ProximaNova-Regular",
    fontSize: 12,
    color: colors.steel,
  },
});
