/*
 * Gives `PopoverButton` a default picture, a small fixed size and a spoken label; opening and
 * closing the bubble stay with that button.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { strings } from "#/strings/tableB";
import { AboutPicture } from "../artwork/fieldPictures";
import { PopoverButton } from "./PopoverButton";
import type { Margins } from "./placeBubble";

type Props = {
  /**
   * The text in the bubble. Screen readers announce the icon itself as `strings.learn_more`.
   */
  label: string;
  /** In place of the info picture. */
  customTooltipIcon?: ReactNode;
  /**
   * Applied after the icon's own style, so it can replace the size of 18 as well as the margin.
   */
  customIconMarginStyle?: StyleProp<ViewStyle>;
  /**
   * Becomes the bubble's `margins`. A side left out keeps the button's default, 40 at the left or
   * 50 at the right.
   */
  tooltipContainerStyle?: Partial<Margins>;
};

/** The info icon beside what needs an explanation. */
export const Tooltip = ({
  label,
  customTooltipIcon = <AboutPicture />,
  customIconMarginStyle,
  tooltipContainerStyle,
}: Props) => (
  <PopoverButton
    label={label}
    margins={tooltipContainerStyle}
    accessibilityLabel={strings.learn_more}
    style={[styles.icon, customIconMarginStyle]}
  >
    {customTooltipIcon}
  </PopoverButton>
);

const styles = StyleSheet.create({
  icon: { width: 18, height: 18, marginLeft: 10 },
});
