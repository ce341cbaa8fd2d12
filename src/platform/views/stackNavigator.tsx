import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";

export { createStackNavigator } from "@react-navigation/stack";

/** Slides up from the bottom, and back down. */
export const rising: StackNavigationOptions = TransitionPresets.ModalSlideFromBottomIOS;
