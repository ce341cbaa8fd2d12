/*
 * Lays out a page with a navigation bar on top, the children in a scrolling middle and one action
 * button below.
 */
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

type Props = PropsWithChildren<{
  title: string;
  goBack: () => void;
  button: string;
  /**
   * This and the next two props reach `ActionButtonView` through the rest object `action`, as
   * would a prop added to `Props` but not destructured.
   */
  isDisabled: boolean;
  isLoading: boolean;
  onPress: () => void;
}>;

/** What the three pages of a password reset have in common. */
export const ResetPage = ({ title, goBack, button, children, ...action }: Props) => (
  <View style={{ flex: 1 }}>
    <PresentedNavigationBar title={title} showBack onPressLeft={goBack} />
    <ScrollViewContainer>{children}</ScrollViewContainer>
    <ActionButtonView title={button} {...action} />
  </View>
);
