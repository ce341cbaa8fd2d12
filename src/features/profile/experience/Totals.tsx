/*
 * Lays figures out in one row of equally wide columns, with a line before each but the first. The
 * first text of a figure serves as its React key, so it has to differ between the figures of a
 * row, which the unit in it helps with.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText2 } from "#/ui/typography/Typography";
import { type Figure, FigureText } from "./FigureText";

/** All that somebody has worked, side by side. */
export const Totals = ({ figures }: { figures: readonly Figure[] }) => (
  <View style={styles.row}>
    {figures.map((figure, index) => (
      <View key={figure[0]} style={[styles.half, index > 0 && styles.next]}>
        <BodyText2 style={{ textAlign: "center" }}>
          <FigureText figure={figure} />
        </BodyText2>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingVertical: 16, backgroundColor: colors.white },
  half: { flex: 1, justifyContent: "center", paddingHorizontal: 8 },
  next: { borderLeftWidth: 1, borderLeftColor: colors.separator },
});
