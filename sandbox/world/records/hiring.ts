import type { Interview, Position } from "#/domain/records/hiring";

/** Full-time jobs. */
export type Hiring = {
  positions: Position[];
  interviews: (Interview & { userId: number })[];
};
