import { type PropsWithChildren, type Ref, useEffect, useImperativeHandle, useState } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { useNativeDriver } from "#/platform/views/nativeDriver";

export type Slide = { open: () => void; dismiss: (onGone?: () => void) => void };

type Props = PropsWithChildren<{
  ref?: Ref<Slide>;
  /** How far above its place it starts, and where it comes to rest. Less than 0 is below. */
  startY?: number;
  endY?: number;
  autoAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** Slides its content in, and out again. */
export function SlideView({
  ref,
  startY = 0,
  endY = 0,
  autoAnimation = true,
  style,
  children,
}: Props) {
  const [offset] = useState(() => new Animated.Value(-startY));
  const slideTo = (y: number, onEnd?: () => void) =>
    Animated.timing(offset, { toValue: -y, useNativeDriver }).start(({ finished }) => {
      if (finished) onEnd?.();
    });
  const open = () => slideTo(endY);

  useImperativeHandle(ref, () => ({ open, dismiss: (onGone) => slideTo(startY, onGone) }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    if (autoAnimation) open();
  }, []);

  return (
    <Animated.View style={[style, { transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
}
