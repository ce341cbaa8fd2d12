import { BodyText2 } from "#/ui/typography/Typography";

/** Such as "3 gigs" and "completed". */
export type Figure = readonly [figure: string, verb: string];

/** Part of a text. */
export const FigureText = ({ figure: [figure, verb] }: { figure: Figure }) => (
  <>
    <BodyText2 bold>{figure}</BodyText2>
    {` ${verb}`}
  </>
);
