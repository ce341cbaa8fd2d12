import { colors } from "#/domain/constants/colors";
import type { ModalHeaderTheme } from "#/ui/modals/KelvoModal";

/** As in the header of the modal that tells of the gig. */
export type Accent = ModalHeaderTheme;

const bars: Record<Accent, string> = {
  primary: colors.basil,
  secondary: colors.mango,
  tertiary: colors.pomodoro,
  quartenary: colors.basil,
};

/** The bar at the left of what belongs to a gig. */
export const accentBar = (accent: Accent = "primary") =>
  ({ paddingLeft: 12, borderLeftWidth: 3, borderLeftColor: bars[accent] }) as const;
