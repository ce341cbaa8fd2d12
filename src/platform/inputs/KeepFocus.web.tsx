import type { ComponentProps } from "react";
import { View } from "react-native";

const onMouseDown = (event: Event) => event.preventDefault();

/** A press inside leaves the focus, and with it the keyboard, where it is. Phones do so anyway. */
export const KeepFocus = (props: ComponentProps<typeof View>) => (
  <View {...props} {...{ onMouseDown }} />
);
