/*
 * Puts a semibold and an optional regular text into one pill, in either order. Both are nested in
 * a single text element, so they flow and wrap as one sentence.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText2, Caption } from "../typography/Typography";

type Props = {
  semiboldTextCopy: string;
  regularTextCopy?: string;
  isRegularTextFirst?: boolean;
  /** Smaller, and in capitals. */
  isRegularTextCaption?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

/** A grey pill with one fact, like "21 - 30 hrs / wk". */
export function GigMetadata({
  semiboldTextCopy,
  regularTextCopy,
  isRegularTextFirst = false,
  isRegularTextCaption = false,
  textStyle,
}: Props) {
  // As a caption the regular text has its own size and color. Otherwise it stays a bare string and
  // takes the style of the text around it, `textStyle` included.
  const regular = isRegularTextCaption ? (
    <Caption color={colors.steel}>{regularTextCopy}</Caption>
  ) : (
    regularTextCopy
  );
  // The space belongs to the regular part: "21 - 30" with "hrs / wk" gives "21 - 30 hrs / wk".
  return (
    <View style={styles.pill}>
      <BodyText2 style={[styles.text, textStyle]}>
        {isRegularTextFirst && <>{regular} </>}
        <BodyText2 bold>{semiboldTextCopy}</BodyText2>
        {!isRegularTextFirst && regular && <> {regular}</>}
      </BodyText2>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: "100%",
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 1,
    backgroundColor: colors.porcelain,
  },
  text: { textAlign: "center" },
});
