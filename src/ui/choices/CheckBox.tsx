import type { ReactNode } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CheckPicture } from "../artwork/CheckPicture";
import { useOwnValue } from "../hooks/useOwnValue";
import { BodyText2 } from "../typography/Typography";

type Props = {
  isChecked?: boolean;
  /** Takes the new flag. */
  onClick?: (isChecked: boolean) => void;
  /** For a row that takes the presses itself, and passes the outcome as `isChecked`. */
  disabled?: boolean;
  /** Stands at the right of the box too, before `rightText`. */
  leftText?: string;
  leftTextView?: ReactNode;
  leftTextStyle?: StyleProp<TextStyle>;
  rightText?: ReactNode;
  rightTextView?: ReactNode;
  rightTextStyle?: StyleProp<TextStyle>;
  /** Needed where the text is more than a string. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** The round check box. It takes presses also on `rightText`. */
export function CheckBox({
  isChecked = false,
  onClick,
  disabled = false,
  leftText,
  leftTextView,
  leftTextStyle,
  rightText,
  rightTextView,
  rightTextStyle,
  accessibilityLabel = typeof rightText === "string" ? rightText : leftText,
  style,
}: Props) {
  const [isOn, setIsOn] = useOwnValue(isChecked);
  function press() {
    // The flag that the owner was told. Some of these boxes are a legal consent.
    const next = !isOn;
    onClick?.(next);
    setIsOn(next);
  }
  return (
    <View style={[style, styles.row]}>
      <Pressable
        role="checkbox"
        aria-checked={isOn}
        accessibilityLabel={accessibilityLabel}
        disabled={disabled}
        // The row is the check box then, also for screen readers.
        aria-hidden={disabled}
        hitSlop={7}
        onPress={press}
        style={({ pressed }) => [styles.box, pressed && { opacity: 0.9 }]}
      >
        <CheckPicture isChecked={isOn} />
      </Pressable>
      {leftTextView ??
        (leftText ? (
          <BodyText2 dark style={[styles.text, leftTextStyle]}>
            {leftText}
          </BodyText2>
        ) : null)}
      {rightTextView ??
        (rightText ? (
          <BodyText2
            dark
            onPress={disabled ? undefined : press}
            style={[styles.text, styles.rightText, rightTextStyle]}
          >
            {rightText}
          </BodyText2>
        ) : null)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", alignItems: "flex-start" },
  box: { marginRight: 10 },
  text: { flex: 1 },
  rightText: { marginTop: 4, marginLeft: 10 },
});
