/*
 * Shows an icon and the number of members with the matching noun: 1 takes the singular, other
 * numbers the plural, and a count that isn't known yet reads as 0 members.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableB";
import { MembersIcon } from "#/ui/icons/feed";
import { BodyText2 } from "#/ui/typography/Typography";

/** "25 members". */
export const FeedMemberCount = ({ memberCount = 0 }: { memberCount?: number }) => (
  <View style={styles.row}>
    <View style={{ opacity: 0.4 }}>
      <MembersIcon />
    </View>
    <BodyText2 style={{ fontSize: 12 }}>
      {`${memberCount} ${(memberCount === 1 ? strings.member : strings.members).toLowerCase()}`}
    </BodyText2>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 5 },
});
