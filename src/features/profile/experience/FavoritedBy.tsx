import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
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

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
});

/** Such as "3 locations". */
export const countLocations = (count: number) =>
  `${count} ${count === 1 ? strings.location_lower_case : strings.locations_lower_case}`;
