import { type PropsWithChildren, useRef, useState } from "react";
import {
  Animated,
  Pressable,
  type StyleProp,
  type TextStyle,
  type View,
  type ViewStyle,
} from "react-native";
import { useNativeDriver } from "#/platform/views/nativeDriver";
import { Window } from "../windows/Window";
import { Popover } from "./Popover";
import type { Margins } from "./placeBubble";

type Props = PropsWithChildren<{
  /** What the bubble says. */
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  /** What the bubble leaves free at the sides of the screen. */
  margins?: Partial<Margins>;
  /** Needed where the button shows no text. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}>;

/** A button that explains something in a bubble. It is a little larger while the bubble is open. */
export function PopoverButton({
  label,
  labelStyle,
  margins,
  accessibilityLabel,
  style,
  children,
}: Props) {
  const button = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [opening] = useState(() => new Animated.Value(0));
  function open() {
    setIsOpen(true);
    Animated.spring(opening, { toValue: 1, useNativeDriver }).start();
  }
  function close() {
    setIsOpen(false);
    opening.setValue(0);
  }
  const scale = opening.interpolate({ inputRange: [0, 1], outputRange: [1, 1.2] });
  return (
    <Pressable
      ref={button}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={13}
      onPress={open}
      style={style}
    >
      <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>
      <Window visible={isOpen} onRequestClose={close}>
        <Popover
          text={label}
          textStyle={labelStyle}
          margins={{ marginLeft: 40, marginRight: 50, ...margins }}
          anchor={button}
          opening={opening}
          onClose={close}
        />
      </Window>
    </Pressable>
  );
}
