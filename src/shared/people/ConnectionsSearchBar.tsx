/*
 * Draws a box with an icon and a hint that is really a button: nothing is typed here, and a press
 * goes to the `ConnectionsSearch` screen. The hint doubles as the accessibility label.
 */
import { Pressable, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { strings } from "#/strings/tableB";
import { NewSearchIcon } from "#/ui/icons/actions";
import { oneLine } from "#/ui/typography/oneLine";
import { Caption } from "#/ui/typography/Typography";

/** Looks like a search field, and opens the search for members. */
export const ConnectionsSearchBar = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={strings.search_name_or_business}
    onPress={() => navigate("ConnectionsSearch")}
    style={styles.box}
  >
    <NewSearchIcon />
    <Caption color={colors.steel} numberOfLines={oneLine()} style={{ flexShrink: 1 }}>
      {strings.search_name_or_business}
    </Caption>
  </Pressable>
);

/**
 * A `minHeight` and not a fixed height, so that the box can grow with a larger font.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 35,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.ash,
    backgroundColor: colors.porcelain,
  },
});
