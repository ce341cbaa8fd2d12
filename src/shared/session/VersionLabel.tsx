/*
 * Shows the word for version and the number from appInfo in one row, on a common baseline as the
 * two texts differ in style. The caller may only set where the row stands and how faint it is.
 */
import { StyleSheet, type TextStyle, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { appInfo } from "#/platform/build/appInfo";
import { strings } from "#/strings/tableB";
import { BodyText2, Caption } from "#/ui/typography/Typography";

type Props = { align?: TextStyle["alignSelf"]; opacity?: number };

/** Which version of the app this is, at the end of a menu. */
export const VersionLabel = ({ align = "center", opacity = 1 }: Props) => (
  <View style={[styles.row, { alignSelf: align, opacity }]}>
    <BodyText2>{strings.version}</BodyText2>
    <Caption color={colors.chalkboard}>{appInfo.version}</Caption>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "baseline", gap: 4, marginVertical: 10 },
});
