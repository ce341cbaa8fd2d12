/*
 * Wraps `Text` in components that each carry a font, size and colour. They all build a style array
 * in which later entries win: first the base look, then what the flags or `color` ask for, and
 * last the caller's `style`. The remaining props are spread onto the `Text`.
 */
import { StyleSheet, Text, type TextProps, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { wrapped } from "./wrapped";

/**
 * `StyledTypography` builds its own headers from `header1` and `header2`, so a change to these
 * shows in both sets.
 */
export const styles = StyleSheet.create({
  header1: {
    fontFamily: "BebasNeueRegular",
    fontSize: 28,
    fontWeight: "400",
    color: colors.chalkboard,
  },
  header2: { fontFamily: "ProximaNova-Semibold", fontSize: 18, color: colors.chalkboard },
  header3: { fontFamily: "ProximaNova-Regular", fontSize: 23, color: colors.chalkboard },
  bodyText1: {
    fontFamily: "ProximaNova-Regular",
    fontSize: 16,
    lineHeight: wrapped(22),
    color: colors.steel,
  },
  bodyText2: { fontFamily: "ProximaNova-Regular", fontSize: 14, color: colors.steel },
  caption: { fontFamily: "ProximaNova-Semibold", fontSize: 12, color: colors.basil },
  smallText: { fontFamily: "ProximaNova-RegularIt", fontSize: 12, color: colors.steel },
});

/**
 * Changes the colour along with the font, so bold body text also turns from steel to chalkboard.
 */
const bolder = { fontFamily: "ProximaNova-Semibold", color: colors.chalkboard };
const darker = { color: colors.chalkboard };
const lighter = { color: colors.steel };

/** `style` wins over the look of the component, property by property. */
export const Header1 = ({ style, ...rest }: TextProps) => (
  <View>
    <Text {...rest} style={[styles.header1, style]} />
  </View>
);

/**
 * The `style` goes to the text and not to the box around it, so a `flex` given here does not act
 * on the parent's layout.
 */
export const Header2 = ({ style, ...rest }: TextProps) => (
  <View>
    <Text {...rest} style={[styles.header2, style]} />
  </View>
);

type Header3Props = TextProps & { bold?: boolean; light?: boolean };

/**
 * `lighter` comes after `bolder`: with both flags the header is semibold but steel.
 */
export const Header3 = ({ bold, light, style, ...rest }: Header3Props) => (
  <Text {...rest} style={[styles.header3, bold && bolder, light && lighter, style]} />
);

export type BodyTextProps = TextProps & { bold?: boolean; dark?: boolean };

/**
 * With `bold` set, `dark` changes nothing more, as both bring the same colour.
 */
export const BodyText1 = ({ bold, dark, style, ...rest }: BodyTextProps) => (
  <Text {...rest} style={[styles.bodyText1, bold && bolder, dark && darker, style]} />
);

/**
 * Sets no line height. The `BodyText2` of `StyledTypography` adds one of 17.99 on top of this.
 */
export const BodyText2 = ({ bold, dark, style, ...rest }: BodyTextProps) => (
  <Text {...rest} style={[styles.bodyText2, bold && bolder, dark && darker, style]} />
);

/**
 * Children are narrowed to a string or number because they pass through `String()`, which would
 * turn a nested element into "[object Object]".
 */
type CaptionProps = TextProps & { color?: string; children?: string | number };

/** Always in capitals. */
export const Caption = ({ color, style, children = "", ...rest }: CaptionProps) => (
  <Text {...rest} style={[styles.caption, color !== undefined && { color }, style]}>
    {String(children).toUpperCase()}
  </Text>
);

type SmallTextProps = TextProps & { color?: string };

/**
 * Without `color` no override is added, and the steel of `smallText` stays.
 */
export const SmallText = ({ color, style, ...rest }: SmallTextProps) => (
  <Text {...rest} style={[styles.smallText, color !== undefined && { color }, style]} />
);
