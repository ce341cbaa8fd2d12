import { Text, type TextProps } from "react-native";
import { type BodyTextProps, styles, BodyText2 as WithoutLineHeight } from "./Typography";
import { wrapped } from "./wrapped";

export { BodyText1, Caption, Header3, SmallText } from "./Typography";

/** The set of the sign-up track and the feed: headers without a box, smaller texts more open. */
export const Header1 = ({ style, ...rest }: TextProps) => (
  <Text {...rest} style={[styles.header1, style]} />
);

export const Header2 = ({ style, ...rest }: TextProps) => (
  <Text {...rest} style={[styles.header2, style]} />
);

export const BodyText2 = ({ style, ...rest }: BodyTextProps) => (
  <WithoutLineHeight {...rest} style={[{ lineHeight: wrapped(18) }, style]} />
);
