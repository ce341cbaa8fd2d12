import type { ComponentProps } from "react";
import { View } from "react-native";
import { EXTRA_SCROLL_HEIGHT } from "#/domain/constants/sizes";
import { FieldScrollView } from "./FieldScrollView";
import { useKeyboardLift } from "./useKeyboardLift";

/** For long forms. A field stays clear of the keyboard and of the button that rides on it. */
export function ScrollViewContainer({
  children,
  ...rest
}: Omit<ComponentProps<typeof FieldScrollView>, "covered">) {
  const lift = useKeyboardLift();
  return (
    <FieldScrollView
      keyboardShouldPersistTaps="always"
      {...rest}
      covered={lift + EXTRA_SCROLL_HEIGHT}
    >
      {children}
      <View style={{ height: 20 + lift }} />
    </FieldScrollView>
  );
}
