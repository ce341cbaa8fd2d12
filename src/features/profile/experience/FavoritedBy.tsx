import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { FavoritedProIcon } from "#/ui/icons/status";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = {
  /** Part of a text: the name of a place, or how many there are. */
  children: ReactNode;
  onPress?: () => void;
};

/** Who likes a Pro. */
export const FavoritedBy = ({ children, onPress }: Props) => (
  <Pressable
    accessibilityRole={onPress && "button"}
    disabled={!onPress}
    hitSlop={12}
    onPress={onPress}
    style={({ pressed }) => [styles.line, pressed && { opacity: 0.2 }]}
  >
    <FavoritedProIcon />
    <BodyText2 style={{ flexShrink: 1 }}>
      {`${strings.favorited_by} `}
      {children}
    </BodyText2>
  </Pressable>
);

/** The same above all roles. */
export const Fans = (props: Props) => (
  <View style={styles.fans}>
    <FavoritedBy {...props} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  fans: {
    alignItems: "center",
    padding: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
});

/** Such as "3 locations". */
export const countLocations = (count: number) =>
  `${count} ${count === 1 ? strings.location_lower_case : strings.locations_lower_case}`;
