/*
 * Puts a refusing and an agreeing button side by side at equal width. The caller supplies both
 * texts and handlers, and closes whatever holds them.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { KelvoButton } from "#/ui/buttons/KelvoButton";

type Props = {
  no: string;
  onNo: () => void;
  yes: string;
  onYes: () => void;
  /**
   * Concerns only the "yes" button. "No" doesn't get it, so the question can be left while the
   * request runs.
   */
  isLoading: boolean;
  /**
   * The background of "yes"; "no" keeps its white one with a border.
   */
  color: string;
};

/** The two ways out of a question about a member. */
export const Answers = ({ no, onNo, yes, onYes, isLoading, color }: Props) => (
  <View style={styles.row}>
    <KelvoButton
      labelSize={12}
      onPress={onNo}
      style={[styles.button, styles.no]}
      textStyle={styles.dark}
    >
      {no}
    </KelvoButton>
    <KelvoButton
      labelSize={12}
      isLoading={isLoading}
      onPress={onYes}
      style={[styles.button, { backgroundColor: color }]}
    >
      {yes}
    </KelvoButton>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10 },
  button: { flex: 1, minHeight: 40 },
  no: { borderWidth: 2, borderColor: colors.ash, backgroundColor: colors.white },
  dark: { color: colors.chalkboard },
});
