import { Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/** Stands in for the logo of a business. */
export const RestaurantPlaceholder = ({ size }: { size: number }) => (
  <Drawing size={[size, size]} viewBox="0 0 50 50" stroke={colors.steel} strokeWidth={2}>
    <Path d="M0 0h50v50H0z" fill={colors.porcelain} stroke="none" />
    <Path d="M15 13v7a4 4 0 0 0 8 0v-7M19 13v25M32 38V13c-4 2-5 7-5 12h5" />
  </Drawing>
);
