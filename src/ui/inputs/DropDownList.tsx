/*
 * Shows a box with the title or the chosen value and, while `editMode` is set, the options below
 * it. The component doesn't remember whether it is open: a press on the box calls `onOpen`, and
 * the parent answers with `editMode`. A picked option, a press outside, the back key and a rising
 * keyboard all end in `onSelect`, so that is where the parent has to close the list.
 */
import { type ReactNode, useEffect } from "react";
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Shadow } from "#/domain/constants/sizes";
import { useBackKey } from "#/navigation/useBackKey";
import { device } from "#/platform/device/device";
import { hideKeyboard, onKeyboard } from "#/platform/inputs/keyboard";
import { ArrowDown } from "../icons/arrows";

type Props = {
  /**
   * Each text is also the React key of its row, so no option may occur twice.
   */
  options?: readonly string[];
  /** Above the chosen option, or in its place. */
  title?: string;
  /**
   * Undefined and an empty text both count as nothing chosen, and the title then stands in the
   * box.
   */
  value?: string;
  /** Whether the list is open. Set it in `onOpen`, and clear it in `onSelect`. */
  editMode?: boolean;
  onOpen?: () => void;
  /** Called with the chosen option, or with the same value as before when the list just closes. */
  onSelect?: (value: string | undefined) => void;
  disabled?: boolean;
  /** Beside the title of a chosen option. */
  infoView?: ReactNode;
  /** They grow with large text. */
  height?: number;
  optionHeight?: number;
  titleHeight?: number;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A form field whose few options open right below it. */
export function DropDownList({
  options = ["Restaurant", "Catering", "Commissary"],
  title = "CATEGORY",
  value,
  editMode = false,
  onOpen,
  onSelect,
  disabled = false,
  infoView,
  height = 48,
  optionHeight = 40,
  titleHeight = 17,
  small = false,
  style,
}: Props) {
  // Hands back the present value, so the parent can't tell closing from picking the same option
  // again. With nothing chosen it gets undefined.
  const close = () => onSelect?.(value);
  useBackKey(editMode ? close : undefined);
  // Without a dependency list this subscribes anew after every render, so `close` knows the latest
  // `value` and `onSelect`. Heights of 0 are ignored: opening the list hides the keyboard, and
  // that must not close it again.
  useEffect(() => {
    if (editMode) return onKeyboard((keyboardHeight) => keyboardHeight > 0 && close());
  });

  // An open list hides the value. With "Catering" chosen, the closed box reads "Catering" below
  // the caption. Once open, the caption is empty and the box holds the title. The caption's
  // `minHeight` keeps the box from jumping.
  const shown = editMode ? undefined : value;
  return (
    <View style={[style, editMode && styles.open]}>
      {editMode && <Pressable aria-hidden tabIndex={-1} onPress={close} style={styles.outside} />}
      <View style={[styles.caption, { minHeight: titleHeight }]}>
        {shown ? (
          <>
            <Text style={[styles.title, small && { fontSize: 12 }]}>{title.toUpperCase()}</Text>
            {infoView}
          </>
        ) : null}
      </View>
      <Pressable
        role="combobox"
        aria-label={title}
        aria-expanded={editMode}
        aria-valuetext={value}
        disabled={disabled}
        onPress={() => {
          // The keyboard goes first, to make room for the options.
          hideKeyboard();
          onOpen?.();
        }}
        style={[styles.box, { minHeight: height }, disabled && { opacity: 0.6 }]}
      >
        {shown ? (
          <Text style={[styles.value, small && { fontSize: 16 }]}>{shown}</Text>
        ) : (
          <Text style={[styles.placeholder, small && { fontSize: 14 }]}>{title}</Text>
        )}
        <ArrowDown />
      </Pressable>
      {editMode && (
        <View role="menu" style={styles.list}>
          {options.map((option) => (
            <Pressable
              key={option}
              role="menuitem"
              onPress={() => onSelect?.(option)}
              style={({ pressed }) => [
                styles.option,
                { minHeight: optionHeight },
                pressed && { backgroundColor: colors.porcelain },
              ]}
            >
              <Text style={[styles.optionText, small && { fontSize: 14 }]}>{option}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * One window in each direction makes `outside` cover the screen wherever the field stands. Inside
 * the component `height` is the prop instead.
 */
const { width, height } = device.window;
const regular = { fontFamily: "ProximaNova-Regular", color: colors.blackTitle };

/**
 * The list has no top border, because the lower border of the box already draws that line.
 */
const styles = StyleSheet.create({
  // Above the fields that follow, so that a press on them only closes the list.
  open: { zIndex: 1 },
  outside: { position: "absolute", top: -height, bottom: -height, left: -width, right: -width },
  caption: { flexDirection: "row", alignItems: "center" },
  title: { fontFamily: "ProximaNova-Semibold", fontSize: 14, color: "rgba(52, 52, 52, 0.6)" },
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  value: { ...regular, fontSize: 24 },
  placeholder: { ...regular, fontSize: 18, opacity: 0.5 },
  list: {
    ...Shadow(),
    backgroundColor: colors.white,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.separator,
  },
  option: { justifyContent: "center", paddingVertical: 4, paddingLeft: 10 },
  optionText: { ...regular, fontSize: 16, opacity: 0.8 },
});
