/*
 * Draws a pressable strip with an icon, a text and an arrow. It decides nothing about the offer:
 * text and flags come from the caller, who must keep them in agreement and who also handles the
 * press.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { SmallRightArrow } from "#/ui/icons/arrows";
import { FavoritedProIcon, ReturningProIcon } from "#/ui/icons/status";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = {
  textString: string;
  isProFavorited: boolean;
  isProReturning: boolean;
  onPressGigDetailsStatusBar: () => void;
};

/** Says above a gig for whom it is. */
export function GigDetailsStatusBar({
  textString,
  isProFavorited,
  isProReturning,
  onPressGigDetailsStatusBar,
}: Props) {
  // A favorite comes first when both flags are set, with its own icon and background. A Pro who is
  // only returning gets the other icon on lavender, and with neither flag the lavender square
  // stays empty.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPressGigDetailsStatusBar}
      style={({ pressed }) => [styles.bar, pressed && { opacity: 0.6 }]}
    >
      <View style={[styles.icon, isProFavorited && { backgroundColor: colors.spritz }]}>
        {isProFavorited ? <FavoritedProIcon /> : isProReturning && <ReturningProIcon />}
      </View>
      <BodyText2 bold style={{ flex: 1 }}>
        {textString}
      </BodyText2>
      <SmallRightArrow tintColor={colors.chalkboard} />
    </Pressable>
  );
}

/**
 * The bar has only a least height. The icon's square stretches with it, so its colour still fills
 * the full height when the text wraps.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 40,
    paddingRight: 16,
    backgroundColor: colors.porcelain,
  },
  icon: {
    alignSelf: "stretch",
    width: 40,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.lavender,
  },
});
