import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";

export { createStackNavigator } from "@react-navigation/stack";

/** A screen that rises from below and sinks back. */
export const rising: StackNavigationOptions = TransitionPresets.ModalSlideFromBottomIOS;
