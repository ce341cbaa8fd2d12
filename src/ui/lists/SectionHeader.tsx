/*
 * Stacks a heading, an optional icon and an optional subtitle.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { BodyText1, Header3 } from "../typography/Typography";

type Props = {
  /** A text, or one with a colour of its own. */
  title: ReactNode;
  icon?: ReactNode;
  subtitle?: string;
  /**
   * Comes after the block's own style, so it can replace the vertical padding of 4.
   */
  style?: StyleProp<ViewStyle>;
};

export const SectionHeader = ({ title, icon, subtitle, style }: Props) => (
  <View style={[{ paddingVertical: 4 }, style]}>
    <Header3 role="heading">{title}</Header3>
    {icon}
    {subtitle ? <BodyText1>{subtitle}</BodyText1> : null}
  </View>
);
