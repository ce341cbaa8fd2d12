import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { strings } from "#/strings/tableB";
import { AboutPicture } from "../artwork/fieldPictures";
import { ArrowDown } from "../icons/arrows";
import { Tooltip } from "../tooltips/Tooltip";
import { oneLine } from "../typography/oneLine";

type Props = {
  title: string;
  /** The value. Without one the placeholder tells what the cell is for. */
  text?: string;
  placeholder?: string;
  onPress: () => void;
  /** While there is nothing to choose from. */
  disabled?: boolean;
  /** Whether its picker or list is open. */
  selected?: boolean;
  small?: boolean;
  /** Adds an info icon. */
  onPressInfoIcon?: () => void;
  /** What a bubble beside the title of a value says. */
  tooltip?: string;
  textStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/**
 * The row of a business's form whose value is chosen elsewhere: in a list, a calendar or a time picker
 * that the press opens. `DropDownList` is for a few options that fit below the row.
 */
export function SelectionCell({
  title,
  text = "",
  placeholder,
  onPress,
  disabled = false,
  selected = false,
  small = false,
  onPressInfoIcon,
  tooltip,
  textStyle,
  titleStyle,
}: Props) {
  const info = onPressInfoIcon && (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={strings.learn_more}
      hitSlop={13}
      onPress={onPressInfoIcon}
    >
      <AboutPicture />
    </Pressable>
  );
  return (
    <View style={styles.cell}>
      <View style={styles.caption}>
        {text ? (
          <>
            <Text style={[styles.title, small && { fontSize: 12 }, titleStyle]}>{title}</Text>
            {tooltip ? <Tooltip label={tooltip} customIconMarginStyle={{ marginLeft: 0 }} /> : info}
          </>
        ) : null}
      </View>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${title} ${text}`.trim()}
          aria-expanded={selected}
          disabled={disabled}
          onPress={() => {
            hideKeyboard();
            onPress();
          }}
          style={[
            styles.value,
            small && { minHeight: 30 },
            selected && { borderBottomColor: colors.basil },
            disabled && { opacity: 0.6 },
          ]}
        >
          {text ? (
            <Text
              numberOfLines={oneLine()}
              maxFontSizeMultiplier={small ? 1.6 : 1.2}
              style={[styles.text, small && { fontSize: 14 }, textStyle]}
            >
              {text}
            </Text>
          ) : (
            <Text style={[styles.placeholder, small && { fontSize: 14 }]}>{placeholder}</Text>
          )}
          <ArrowDown />
        </Pressable>
        {text ? null : info}
      </View>
    </View>
  );
}

const regular = { flex: 1, fontFamily: "ProximaNova-Regular", color: colors.blackTitle };

const styles = StyleSheet.create({
  // Or a browser makes all cells of a form equally high, whatever they hold.
  cell: { flex: 1, minHeight: "auto" },
  caption: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 18 },
  title: { fontFamily: "ProximaNova-Semibold", fontSize: 14, color: "rgba(52, 52, 52, 0.6)" },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  value: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  text: { ...regular, fontSize: 24 },
  placeholder: { ...regular, fontSize: 18, opacity: 0.5 },
});
