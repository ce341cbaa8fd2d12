/*
 * Shows a title with a longer text below it, which is edited elsewhere and never typed here.
 * `onPress` turns the text into a button and `onEdit` puts a link beside the title. The two don't
 * depend on each other, and without both the field only displays.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { FieldLink, FieldTitle } from "./FieldTitle";

type Props = {
  title: string;
  /**
   * If empty, the placeholder is drawn in its own style, and the accessibility label is the title
   * alone, without a trailing space.
   */
  text: string;
  placeholder: string;
  tooltip?: string;
  /** Opens the page on which the text is written. */
  onPress?: () => void;
  /** The same for a text that belongs to another screen. */
  onEdit?: () => void;
};

/** A longer text of a form. */
export const InstructionComponent = ({
  title,
  text,
  placeholder,
  tooltip,
  onPress,
  onEdit,
}: Props) => (
  <View>
    <FieldTitle title={title} tooltip={tooltip}>
      {onEdit ? (
        <FieldLink accessibilityLabel={`${strings.edit} ${title}`} onPress={onEdit}>
          {strings.edit}
        </FieldLink>
      ) : null}
    </FieldTitle>
    <Pressable
      accessibilityRole={onPress && "button"}
      accessibilityLabel={`${title} ${text}`.trim()}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={text ? styles.text : styles.placeholder}>{text || placeholder}</Text>
    </Pressable>
  </View>
);

/**
 * The height is only a minimum, so the row grows with a long text.
 */
const styles = StyleSheet.create({
  row: {
    justifyContent: "center",
    minHeight: 48,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  text: { fontFamily: "ProximaNova-Regular", fontSize: 24, color: colors.blackTitle },
  placeholder: {
    paddingVertical: 6,
    fontFamily: "ProximaNova-Regular",
    fontSize: 18,
    color: colors.suvaGrey,
  },
});
