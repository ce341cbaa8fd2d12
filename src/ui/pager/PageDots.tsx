import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";

type Props = {
  count: number;
  index: number;
  onPress: (index: number) => void;
  /** How large a dot is, and how far it is from the next. */
  size?: number;
  gap?: number;
  dotStyle?: ViewStyle;
  activeDotStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
};

/** Tells how many pages there are and which one shows. */
export function PageDots({
  count,
  index,
  onPress,
  size = 8,
  gap = 3,
  dotStyle = styles.dot,
  activeDotStyle = styles.activeDot,
  style,
}: Props) {
  return (
    <View style={[styles.row, { gap }, style]}>
      {Array.from({ length: count }, (_, page) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place.
          key={page}
          accessibilityRole="button"
          accessibilityLabel={`${page + 1} / ${count}`}
          aria-current={page === index ? "page" : undefined}
          hitSlop={{ top: 16, bottom: 16, left: gap / 2, right: gap / 2 }}
          onPress={() => onPress(page)}
          style={[
            { width: size, height: size, borderRadius: size / 2 },
            page === index ? activeDotStyle : dotStyle,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center" },
  dot: { backgroundColor: colors.veryLightGrey },
  activeDot: { backgroundColor: colors.basil },
});
