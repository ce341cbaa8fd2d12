/*
 * Draws up to three overlapping avatars and, if `count` is higher, a circle with the number left
 * over. That number comes from `count` and not from the length of `people`, so a caller may pass
 * just the first few.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Caption } from "#/ui/typography/Typography";
import { AvatarPhoto } from "./AvatarPhoto";

type Props = {
  people: readonly { id: number; photoUrl?: string | null }[];
  /** Of all of them. */
  count: number;
  size: number;
};

const SHOWN = 3;

/** The first faces, each over the one before, and how many more there are. */
export function Faces({ people, count, size }: Props) {
  // A count of 3 gives 0 and no circle, 4 gives "+1", 102 gives "+99" and 103 gives "99+".
  const more = count - SHOWN;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={{ flexDirection: "row" }}>
      {people.slice(0, SHOWN).map(({ id, photoUrl }, index) => (
        <View key={id} style={index > 0 && styles.overlapping}>
          <AvatarPhoto photoUrl={photoUrl} size={size} />
        </View>
      ))}
      {more > 0 ? (
        <View style={[styles.overlapping, styles.more, circle]}>
          <Caption maxFontSizeMultiplier={1.2} style={{ fontSize: 10 }}>
            {more > 99 ? "99+" : `+${more}`}
          </Caption>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  overlapping: { marginLeft: -6 },
  more: { alignItems: "center", justifyContent: "center", backgroundColor: colors.mint },
});
