import type { ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { GIG_DETAILS_NAV_BAR_HEIGHT } from "#/domain/constants/sizes";
import { strings } from "#/strings/tableA";
import { BackArrow } from "../icons/arrows";

type Props = {
  title?: string;
  /** When it is. */
  subtitle?: string;
  onBack: () => void;
  /** At the right. */
  children?: ReactNode;
};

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
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text numberOfLines={2} style={styles.times}>
          {subtitle}
        </Text>
      ) : null}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: GIG_DETAILS_NAV_BAR_HEIGHT,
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
