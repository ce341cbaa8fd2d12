import { type ComponentProps, type ReactNode, useState } from "react";
import { PixelRatio, Pressable, StyleSheet, Text, type TextStyle, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { strings } from "#/strings/tableB";
import { AboutPicture, EyePicture, PencilPicture } from "../artwork/fieldPictures";
import { useSpoken } from "../hooks/useSpoken";
import { ArrowDown } from "../icons/arrows";
import { CustomTextInput } from "./CustomTextInput";
import { FieldIcon } from "./FieldIcon";
import { FloatingLabel } from "./FloatingLabel";

type Props = Omit<ComponentProps<typeof CustomTextInput>, "placeholderStyle"> & {
  placeholderStyle?: TextStyle;
  /** Room for the label above the text. */
  header?: number;
  small?: boolean;
  /** A field of several lines grows with its text. */
  height?: number;
  flex?: number;
  /** A press on a field that isn't `editable`. It opens the list from which the value is chosen. */
  onPressCell?: () => void;
  showFloatingLabel?: boolean;
  showEditIcon?: boolean;
  showAboutIcon?: boolean;
  showRevealIcon?: boolean;
  showArrowDownIcon?: boolean;
  /** Also for an icon that the form lays over the field, whose text ends before it. */
  hasIcon?: boolean;
  onPressEditIcon?: () => void;
  onPressAboutIcon?: () => void;
  onPressRevealIcon?: () => void;
  afterFocus?: () => void;
  showWarningText?: boolean;
  warningText?: string;
  /** In place of the warning. */
  customWarningComponent?: ReactNode;
};

const MARGIN = 20;
const ICON = 30;

/** Capitals are wider than other letters. In ems, and rather too much than too little. */
const widthOf = (text: string) =>
  [...text].reduce((sum, letter) => sum + (letter === letter.toLowerCase() ? 0.5 : 0.64), 0);

/** The field of all forms. Its placeholder moves up above the text once it is filled. */
export function FloatingLabelTextInput({
  value = "",
  placeholder = "",
  placeholderStyle,
  placeholderTextColor = placeholderStyle?.color ?? colors.blackTitle,
  style,
  header = 30,
  small = false,
  height = (header || 30) + (small ? 44 : 60),
  flex = 1,
  editable = true,
  onPressCell,
  showFloatingLabel = true,
  showEditIcon = false,
  showAboutIcon = false,
  showRevealIcon = false,
  showArrowDownIcon = false,
  hasIcon = showEditIcon || showAboutIcon || showRevealIcon || showArrowDownIcon,
  onPressEditIcon,
  onPressAboutIcon,
  onPressRevealIcon,
  afterFocus,
  onFocus,
  onBlur,
  showWarningText = false,
  warningText = "",
  customWarningComponent,
  ...rest
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  useSpoken(showWarningText ? warningText : null);
  // One line holds only so many letters, so they don't become as large as other texts can.
  const maxGrowth = small ? 1.6 : 1.3;
  const growth = Math.min(maxGrowth, PixelRatio.getFontScale());
  // On a small phone the longest names would be cut.
  const room = device.window.width - 2 * MARGIN - (hasIcon ? ICON : 0);
  const placeholderSize = Math.min(small ? 14 : 18, room / (widthOf(placeholder) * growth));
  const layout = [
    styles.input,
    // A filled field is as high as an empty one, whose text is smaller.
    { minHeight: 1.2 * (small ? 16 : 26) * growth },
    hasIcon && { paddingRight: ICON },
  ];

  const content = (
    <>
      <FloatingLabel visible={showFloatingLabel && value !== ""} header={header}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={maxGrowth}
          style={[styles.label, small && { fontSize: 12 }]}
        >
          {placeholder}
        </Text>
      </FloatingLabel>
      <CustomTextInput
        accessibilityLabel={placeholder}
        {...rest}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        maxFontSizeMultiplier={maxGrowth}
        editable={editable}
        tabIndex={editable ? 0 : -1}
        // TalkBack would read it once more after the button around it.
        aria-hidden={!editable}
        style={[style ?? [styles.value, small && { fontSize: 16 }], layout]}
        placeholderStyle={[
          styles.placeholder,
          { fontSize: placeholderSize },
          placeholderStyle,
          layout,
        ]}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
          afterFocus?.();
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
    </>
  );

  return (
    <View style={[styles.frame, { flex }]}>
      <View
        style={[
          styles.box,
          { minHeight: height, maxHeight: 200 * growth },
          isFocused && styles.focused,
        ]}
      >
        {editable ? (
          <View style={styles.content}>{content}</View>
        ) : (
          <Pressable
            accessibilityRole={onPressCell && "button"}
            accessibilityLabel={`${placeholder} ${value}`.trim()}
            focusable={onPressCell !== undefined}
            onPress={onPressCell}
            pointerEvents="box-only"
            style={styles.content}
          >
            {content}
          </Pressable>
        )}
        {showEditIcon ? (
          <FieldIcon top={42} name={strings.edit} onPress={onPressEditIcon}>
            <PencilPicture />
          </FieldIcon>
        ) : null}
        {showAboutIcon ? (
          <FieldIcon top={60} name={strings.learn_more} onPress={onPressAboutIcon}>
            <AboutPicture />
          </FieldIcon>
        ) : null}
        {showRevealIcon ? (
          <FieldIcon top={60} name={strings.show_or_hide} onPress={onPressRevealIcon}>
            <View style={{ opacity: 0.5 }}>
              <EyePicture />
            </View>
          </FieldIcon>
        ) : null}
        {showArrowDownIcon ? (
          <FieldIcon top={small ? 20 * growth : 60}>
            <ArrowDown />
          </FieldIcon>
        ) : null}
      </View>
      {customWarningComponent ??
        (showWarningText ? <Text style={styles.warning}>{warningText}</Text> : null)}
    </View>
  );
}

const styles = StyleSheet.create({
  // Or a browser makes all fields of a page equally high, whatever they hold.
  frame: { minHeight: "auto" },
  box: {
    marginHorizontal: MARGIN,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  focused: { borderBottomWidth: 2, borderBottomColor: colors.basil },
  label: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 14,
    color: "rgba(52, 52, 52, 0.6)",
  },
  content: { flexGrow: 1, flexShrink: 1 },
  // Android would leave some room on all sides.
  input: { flexShrink: 1, padding: 0 },
  value: { fontFamily: "ProximaNova-Regular", fontSize: 26, color: colors.blackTitle },
  placeholder: {
    fontFamily: device.os === "ios" ? "ProximaNova-Semibold" : "ProximaNova-Regular",
    color: colors.blackTitle,
  },
  warning: {
    marginTop: 8,
    marginHorizontal: 20,
    fontFamily: "ProximaNova-Regular",
    fontSize: 14,
    color: colors.brandRed,
  },
});
