/*
 * Warns that the Pro won't be matched again and will be blocked. One bold name element serves both
 * places in the text.
 */
import { BodyText2 } from "#/ui/typography/Typography";

/** What a "no" leads to. */
export function BlockWarning({ firstName }: { firstName: string }) {
  const name = <BodyText2 bold>{firstName}</BodyText2>;
  return (
    <BodyText2 style={{ textAlign: "center" }}>
      You will not be matched with {name} again. {name} will be blocked from picking up shifts with
      you in the future.
    </BodyText2>
  );
}
