import type { ComponentProps } from "react";
import { colors } from "#/domain/constants/colors";
import { DetailSection } from "#/ui/lists/DetailSection";

/** A block of the details of a shift. Without a text or content it takes no room. */
export const Section = (props: ComponentProps<typeof DetailSection>) => (
  <DetailSection titleColor={colors.chalkboard} {...props} />
);
