/*
 * Renders text as a link that opens its address in the WebView screen and then hands the same
 * address to the caller through onOpen.
 */
import type { ComponentProps } from "react";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = ComponentProps<typeof BodyText2> & {
  title: string;
  url: string;
  onOpen: (url: string) => void;
};

/** Opens a page that somebody agrees to who creates an account. */
export const PageLink = ({ title, url, onOpen, style, ...rest }: Props) => (
  <BodyText2
    role="link"
    {...rest}
    onPress={() => {
      // Set after the spread, so an onPress among the other props never replaces this one.
      navigate("WebView", { url, title });
      onOpen(url);
    }}
    style={[{ color: colors.basil }, style]}
  />
);
