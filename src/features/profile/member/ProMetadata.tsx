/*
 * Shows a coloured strip with an icon and a caption when a Pro is a favourite of the location or
 * has worked there, and nothing otherwise.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { FavoritedProIcon, ReturningProIcon } from "#/ui/icons/status";
import { Caption } from "#/ui/typography/Typography";

type Props = { isProFavorited?: boolean | null; isProReturning?: boolean | null };

/** What a Pro is to the location of a shift. A favourite has been there before, as a rule. */
export function ProMetadata({ isProFavorited, isProReturning }: Props) {
  // Null, undefined and false all count as no.
  if (!isProFavorited && !isProReturning) return null;
  // Being a favourite wins when both are true, so there is one strip at most. The const assertions
  // keep the three values as a tuple; without them each would get the union of all three types,
  // and Icon couldn't be rendered.
  const [color, Icon, text] = isProFavorited
    ? ([colors.spritz, FavoritedProIcon, "FAVORITED BY YOUR LOCATION"] as const)
    : ([colors.lavender, ReturningProIcon, "HAS WORKED AT YOUR LOCATION"] as const);
  return (
    <View style={styles.row}>
      <View style={[styles.icon, { backgroundColor: color }]}>
        <Icon />
      </View>
      <Caption color={colors.chalkboard} style={styles.text}>
        {text}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", backgroundColor: colors.porcelain },
  icon: { alignSelf: "stretch", width: 30, alignItems: "center", justifyContent: "center" },
  text: { flexShrink: 1, paddingVertical: 8, paddingHorizontal: 10 },
});
