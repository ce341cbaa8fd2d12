import type { TextStyle } from "react-native";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";

/** What a member does, such as "Chef at Nopa", with the business in bold. */
export function HeadlineLabel({
  headline,
  style,
}: {
  headline?: string | null;
  style?: TextStyle;
}) {
  const text = headline ?? "";
  const middle = text.indexOf(" at ");
  if (middle < 1) return <BodyText2 style={style}>{text}</BodyText2>;
  return (
    <BodyText2 style={style}>
      {`${text.slice(0, middle)} ${strings.at}`}
      <BodyText2 bold>{` ${text.slice(middle + 4)}`}</BodyText2>
    </BodyText2>
  );
}
