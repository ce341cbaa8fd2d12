import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import {
  ACTION_BUTTON_HEIGHT,
  ACTION_BUTTON_SMALL_HEIGHT,
  isPhoneX,
} from "#/domain/constants/sizes";
import { type ButtonType, KelvoButton } from "../buttons/KelvoButton";
import { useAfterRoll } from "../dates/useAfterRoll";
import { useKeyboardLift } from "./useKeyboardLift";

type Props = {
  title: string;
  onPress: () => void;
  isLoading?: boolean;
  isDisabled?: boolean;
  type?: ButtonType;
  /** Above the button. It rises with it. */
  topView?: ReactNode;
  showButton?: boolean;
  isSmall?: boolean;
  /** Stays in its place when the keyboard comes up. */
  fixed?: boolean;
  /** Rounded and away from the edges on every phone, and always in its place. */
  usePhoneXStyling?: boolean;
  /** Costs money. It waits for impatient third presses, too, which were meant for the last screen. */
  isGrave?: boolean;
  /** The look of the button. */
  style?: StyleProp<ViewStyle>;
};

/** About as long as a screen slides in. The second tap of a double tap comes within it. */
const ARRIVAL_MS = 500;
const GRAVE_ARRIVAL_MS = 1200;

/**
 * Whether a button has just come or come back, or says something else now. The second tap of a double tap is
 * meant for the one that was in its place before: it must not order what nobody has read yet.
 */
function useIsNew(title: string, duration: number) {
  const screen = useContext(NavigationContext);
  const [known, setKnown] = useState<string>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function arrive() {
      clearTimeout(timer);
      setKnown(undefined);
      timer = setTimeout(() => setKnown(title), duration);
    }
    arrive();
    const stopListening = screen?.addListener("focus", arrive);
    return () => {
      clearTimeout(timer);
      stopListening?.();
    };
  }, [title, screen, duration]);
  return known !== title;
}

/** The button at the foot of a form. It rides on the keyboard. */
export function ActionButtonView({
  title,
  onPress,
  isLoading,
  isDisabled,
  type,
  topView,
  showButton = true,
  isSmall = false,
  fixed = false,
  usePhoneXStyling = false,
  isGrave = false,
  style,
}: Props) {
  const isNew = useIsNew(title, isGrave ? GRAVE_ARRIVAL_MS : ARRIVAL_MS);
  const press = useAfterRoll(() => {
    // The time may have turned out to be none that can be sent.
    if (!isDisabled) onPress();
  });
  const keyboardLift = useKeyboardLift();
  const lift = fixed || usePhoneXStyling ? 0 : keyboardLift;
  const isInset = usePhoneXStyling || (isPhoneX && lift === 0);
  const minHeight = isInset ? ACTION_BUTTON_HEIGHT - 10 : ACTION_BUTTON_HEIGHT;
  return (
    <View style={{ bottom: lift }}>
      {topView}
      {showButton ? (
        <KelvoButton
          type={type}
          labelSize={isSmall ? 12 : undefined}
          isLoading={isLoading}
          isDisabled={isDisabled}
          disabledStyle={styles.disabled}
          // Disabled, it would lose the place of whoever uses keys, or hears the screen.
          onPress={() => isNew || press()}
          style={[
            isNew && styles.resting,
            { minHeight: isSmall ? ACTION_BUTTON_SMALL_HEIGHT : minHeight },
            isInset && styles.inset,
            style,
          ]}
          textStyle={styles.label}
        >
          {title}
        </KelvoButton>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: 20, marginVertical: 10, borderRadius: 4 },
  resting: { pointerEvents: "none" },
  disabled: { backgroundColor: colors.grey },
  label: { letterSpacing: 0, opacity: 1 },
});
