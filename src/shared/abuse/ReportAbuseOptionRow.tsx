/*
 * Draws one reason as a row with a checkbox and keeps no state: the parent says whether it is
 * selected.
 */
import { Pressable, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CheckPicture } from "#/ui/artwork/CheckPicture";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = {
  /**
   * When null, absent or empty, a fixed text takes its place.
   */
  description?: string | null;
  isSelected: boolean;
  /**
   * Leaves out the line below: of three rows, the first two have one.
   */
  isLast: boolean;
  /**
   * Also called for a selected row, so the parent decides whether a second press takes the choice
   * back.
   */
  onPress: () => void;
};

/** A reason to report somebody. */
export const ReportAbuseOptionRow = ({ description, isSelected, isLast, onPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.row, !isLast && styles.line]}
  >
    <CheckPicture isChecked={isSelected} />
    <BodyText1 bold style={{ flex: 1 }}>
      {description || "optional unavailable"}
    </BodyText1>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 15, paddingVertical: 12 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.separator },
});
