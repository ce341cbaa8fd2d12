/*
 * Draws a pill with a coloured icon square on the left and a bold text beside it. The icon key
 * picks both the picture and its background from one table, while the caller brings the text.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { FavoritedProIcon, MultidayGigIcon, ReturningProIcon } from "#/ui/icons/status";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * The keys are also the type of the icon prop, so a new entry here is at once a value that callers
 * may pass.
 */
const icons = {
  favorites: { Icon: FavoritedProIcon, backgroundColor: colors.spritz },
  returning: { Icon: ReturningProIcon, backgroundColor: colors.lavender },
  multiday: { Icon: MultidayGigIcon, backgroundColor: colors.smoke },
};

type Props = { textString: string; icon: keyof typeof icons };

/** Says what is special about an offer. */
export function IconTag({ textString, icon }: Props) {
  const { Icon, backgroundColor } = icons[icon];
  return (
    <View style={styles.pill}>
      <View style={[styles.icon, { backgroundColor }]}>
        <Icon />
      </View>
      <BodyText2 bold style={styles.text}>
        {textString}
      </BodyText2>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: "row", alignItems: "center", backgroundColor: colors.porcelain },
  icon: { width: 27, height: 27, alignItems: "center", justifyContent: "center" },
  text: { paddingHorizontal: 10 },
});
