import { BodyText1 } from "#/ui/typography/Typography";

/** In place of the rows of a list that has come and is empty. */
export const NothingYet = ({ children }: { children: string }) => (
  <BodyText1 style={{ padding: 40, textAlign: "center" }}>{children}</BodyText1>
);
