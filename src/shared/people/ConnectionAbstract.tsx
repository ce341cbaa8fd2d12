/*
 * A pressable row that sums up connections with faces or an icon, a label and an arrow.
 * `connectionCount` alone decides between the filled and the empty look; the profiles are just
 * passed on to `Faces`, which also takes the count to work out how many more there are.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { SmallRightArrow } from "#/ui/icons/arrows";
import { NetworkIcon } from "#/ui/icons/keyed/TabIcons";
import { Caption } from "#/ui/typography/Typography";
import { Faces } from "./Faces";

type Person = { id: number; photoUrl?: string | null };

type Props = {
  connectionProfiles: readonly Person[];
  /**
   * The total, which may be higher than the number of profiles given. When missing it counts as 0,
   * and the row looks empty even if profiles were passed.
   */
  connectionCount?: number;
  onClick: () => void;
  /** Says first how many there are. */
  isGigConnectionsContext?: boolean;
  /**
   * Turns the empty state into a prompt: other words, and the basil colour even at a count of 0.
   */
  isMe?: boolean;
};

/** The faces of the first connections, and how many more there are. */
export function ConnectionAbstract({
  connectionProfiles,
  connectionCount = 0,
  onClick,
  isGigConnectionsContext = false,
  isMe = false,
}: Props) {
  // The singular needs the number in front of it. A count of 1 takes it in the gig context, while
  // the label without a number keeps the plural.
  const word =
    isGigConnectionsContext && connectionCount === 1 ? strings.connection : strings.connections;
  const none = isMe ? strings.get_connected : strings.no_connections;
  const label = connectionCount
    ? `${isGigConnectionsContext ? `${connectionCount}  ` : ""}${word}`
    : none;
  return (
    <Pressable accessibilityRole="button" onPress={onClick} style={styles.row}>
      <View style={{ flex: 1 }}>
        {connectionCount ? (
          <Faces people={connectionProfiles} count={connectionCount} size={25} />
        ) : (
          <NetworkIcon color={colors.steel} scale={0.8} />
        )}
      </View>
      <Caption
        maxFontSizeMultiplier={1.5}
        color={connectionCount || isMe ? colors.basil : colors.steel}
        style={styles.label}
      >
        {label}
      </Caption>
      <SmallRightArrow />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 12,
    paddingHorizontal: 15,
    backgroundColor: colors.white,
  },
  label: { marginRight: 6 },
});
