/*
 * Draws a static picture of an address book with a person on its cover and a ticked badge at its
 * edge. Later shapes lie over earlier ones, so the badge must follow the book.
 */
import { Circle, Path, Rect } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/**
 * Shoulders and head around x = 0, so a translate places them: 58 is about the middle of the
 * cover, which runs from 25 to 89.
 */
const face = "M-15 22a15 14 0 0 1 30 0zM-8 0a8 9 0 0 0 16 0a8 9 0 0 0-16 0z";

/** An address book, and somebody found in it. */
export const AddressBookPicture = () => (
  <Drawing size={[140, 100]}>
    <Rect x={25} y={8} width={64} height={84} rx={6} fill={colors.mint} />
    <Path d="M20 24h10M20 42h10M20 60h10M20 78h10" stroke={colors.basil} strokeWidth={3} />
    <Path d={face} fill={colors.basil} transform="translate(58 44)" />
    <Circle cx={100} cy={64} r={21} fill={colors.white} stroke={colors.basil} strokeWidth={3} />
    <Path d="M91 64l7 7 12-14" stroke={colors.basil} strokeWidth={3.5} />
  </Drawing>
);
