/*
 * Draws a row with an invitations button and its count on the left, the member search in the
 * middle and, when hasMore is set, a link to the menu on the right. The count is read from shared
 * state, so the bar fetches nothing itself, and both buttons leave through navigate.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { ConnectionsSearchBar } from "#/shared/people/ConnectionsSearchBar";
import { useSharedState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { Badge } from "#/ui/display/Badge";
import { ConnectionsInboxIcon } from "#/ui/icons/actions";
import { TabIcons } from "#/ui/icons/keyed/TabIcons";

/** Above one's own profile: who asks to connect, the search for members, and the menu. */
export function ProfileBar({ hasMore = false }: { hasMore?: boolean }) {
  // Requests are held as an object, so their number is the number of its keys: three entries give
  // 3, an empty object gives 0, and that 0 is handed to Badge too.
  const asked = useSharedState(
    ({ connections }) => Object.keys(connections.connectionRequestsNonIgnored).length,
  );
  return (
    <View style={styles.bar}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={stringsB.invitations}
        onPress={() => navigate("ConnectionsInbox", {})}
        style={styles.side}
      >
        <ConnectionsInboxIcon
          viewBox="0 0 16 15"
          width={24}
          height={22}
          stroke={colors.chalkboard}
        />
        <Badge badgeNumber={asked} />
      </Pressable>
      <ConnectionsSearchBar />
      {hasMore ? (
        <Pressable
          role="link"
          aria-label={strings.more_tab}
          onPress={() => navigate("More")}
          style={styles.side}
        >
          <TabIcons.more color={colors.chalkboard} />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * Of the minimum height of 55 the border takes 1, so a side button of 48 has 3 to spare above and
 * below.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    minHeight: 55,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  side: { width: 48, minHeight: 48, alignItems: "center", justifyContent: "center" },
});
