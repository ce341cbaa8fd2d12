/*
 * Draws one radio row with a title, an optional line of text and an optional edit button. It keeps
 * no state: the parent says which option is chosen and reacts to the presses.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";

/**
 * An option that isn't chosen is faded, but the text of a disabled one stays at full strength and
 * may wrap, since it gives the reason and has to be readable.
 */
type Props = {
  title: string;
  /** The place, or why this can't be chosen. */
  text?: string;
  isChosen: boolean;
  /**
   * Blocks only the radio part. The edit button is a separate Pressable beside it and still works.
   */
  isDisabled?: boolean;
  onPress: () => void;
  /**
   * Without it, no edit button is drawn.
   */
  onEdit?: () => void;
};

/** One of the places from which distances can count. */
export const OriginOption = ({
  title,
  text,
  isChosen,
  isDisabled = false,
  onPress,
  onEdit,
}: Props) => (
  <View style={styles.row}>
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={title}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.option}
    >
      <RadioCircle size={20} outerColor={isChosen ? colors.basil : colors.silver} isOn={isChosen} />
      <View style={styles.texts}>
        <BodyText1 dark style={!isChosen && { opacity: 0.3 }}>
          {title}
        </BodyText1>
        {text ? (
          <BodyText2
            numberOfLines={isDisabled ? undefined : oneLine()}
            style={!isChosen && !isDisabled && { opacity: 0.3 }}
          >
            {text}
          </BodyText2>
        ) : null}
      </View>
    </Pressable>
    {onEdit ? (
      <Pressable accessibilityRole="button" hitSlop={12} onPress={onEdit}>
        <Caption>{strings.edit}</Caption>
      </Pressable>
    ) : null}
  </View>
);

/**
 * The option and its texts take up the free width, which leaves the edit button at the end of the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  option: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  texts: { flex: 1 },
});
