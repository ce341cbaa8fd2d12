/*
 * Draws the big close icon, where a non-empty `color` wins over `isWhite`, and chalkboard is the
 * fallback.
 */
import { colors } from "#/domain/constants/colors";
import { BigCloseIcon } from "../icons/marks";

type Props = { color?: string; isWhite?: boolean };

export function ClosePicture({ color, isWhite }: Props) {
  return <BigCloseIcon color={color || (isWhite ? colors.white : colors.chalkboard)} />;
}
