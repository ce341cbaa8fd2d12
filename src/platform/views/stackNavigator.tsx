import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";

export { createStackNavigator } from "@react-navigation/stack";

/** Slides up from the bottom, and back down. Not by a swipe: that would close a form that is scrolled up. */
export const rising: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  gestureEnabled: false,
};
