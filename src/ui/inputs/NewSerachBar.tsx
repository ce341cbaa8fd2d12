/*
 * Lays an icon and a text input in one rounded row. The text belongs to the parent: each change
 * goes out through `onChangeText` and must come back as `text`, or the input won't keep it.
 */
import type { Ref } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { colors } from "#/domain/constants/colors";
import { TextInput } from "#/platform/inputs/TextInput";
import { strings } from "#/strings/tableB";
import { NewSearchIcon } from "../icons/actions";

type Props = Pick<TextInputProps, "onFocus" | "placeholder"> & {
  /**
   * Travels with `onFocus` and `onChangeText` in `field` to the input itself, so a parent can
   * focus it.
   */
  ref?: Ref<TextInput>;
  text: string;
  onChangeText: (text: string) => void;
  /**
   * For the outer frame, while `textStyle` goes to the input. Both come after the built-in styles
   * and win over them.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The search field above a list. The screen filters the list. */
export const NewSerachBar = ({
  text,
  placeholder = strings.search.toUpperCase(),
  style,
  textStyle,
  ...field
}: Props) => (
  <View style={[styles.frame, style]}>
    <View style={styles.row}>
      <NewSearchIcon />
      <TextInput
        {...field}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.steel}
        autoCapitalize="none"
        autoCorrect={false}
        value={text}
        style={[styles.input, textStyle]}
      />
    </View>
  </View>
);

/**
 * A `minHeight` lets the row grow with large text.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: 16, marginVertical: 10 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 10,
    borderRadius: 5,
    backgroundColor: colors.porcelain,
  },
  input: {
    flex: 1,
    minHeight: 35,
    paddingLeft: 10,
    paddingVertical: 0,
    fontFamily: "ProximaNova-Semibold",
    fontSize: 12,
    color: colors.chalkboard,
  },
});
