import type { ComponentProps } from "react";
import { colors } from "#/domain/constants/colors";
import { KelvoButton } from "#/ui/buttons/KelvoButton";

/** One of the buttons that share the foot of the details. */
export const FootButton = (props: ComponentProps<typeof KelvoButton>) => (
  <KelvoButton
    type="bordered"
    labelSize={12}
    activityIndicatorColor={colors.basil}
    disabledStyle={{ opacity: 0.4 }}
    style={{ flex: 1, minHeight: 40, borderRadius: 4 }}
    {...props}
  />
);
