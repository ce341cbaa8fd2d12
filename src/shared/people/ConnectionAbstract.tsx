import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { SmallRightArrow } from "#/ui/icons/arrows";
import { Caption } from "#/ui/typography/Typography";
import { AvatarPhoto } from "./AvatarPhoto";

type Person = { id: number; photoUrl?: string | null };

type Props = {
  connectionProfiles: readonly Person[];
  connectionCount?: number;
  onClick: () => void;
  /** Says first how many there are. */
  isGigConnectionsContext?: boolean;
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
  const more = connectionCount - 3;
  const word =
    isGigConnectionsContext && connectionCount === 1 ? strings.connection : strings.connections;
  const none = isMe ? strings.get_connected : strings.no_connections;
  const label = connectionCount
    ? `${isGigConnectionsContext ? `${connectionCount}  ` : ""}${word}`
    : none;
  return (
    <Pressable accessibilityRole="button" onPress={onClick} style={styles.row}>
      <View style={styles.faces}>
        {connectionProfiles.slice(0, 3).map(({ id, photoUrl }, index) => (
          <View key={id} style={[styles.face, index > 0 && styles.overlapping]}>
            <AvatarPhoto photoUrl={photoUrl} size={25} />
          </View>
        ))}
        {more > 0 ? (
          <View style={[styles.face, styles.overlapping, styles.more]}>
            <Caption maxFontSizeMultiplier={1.2} style={{ fontSize: 10 }}>
              {more > 99 ? "99+" : `+${more}`}
            </Caption>
          </View>
        ) : null}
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
  faces: { flex: 1, flexDirection: "row" },
  face: { width: 25, height: 25 },
  overlapping: { marginLeft: -6 },
  more: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 13,
    backgroundColor: colors.mint,
  },
  label: { marginRight: 6 },
});
