/*
 * Draws the interviews ahead and the open positions from one answer of `/interviews`. The buttons
 * of an interview send its own id, those of an opening send the id of the position.
 */
import { ask, button, row, section, tell } from "../dom.js";

/** Interviews begin, fall through, and their times are taken by others. */
export async function hiring() {
  const { ahead, positions } = await ask("/interviews");
  const interview = ({ id, startsAt, position }) =>
    row(
      position.name,
      new Date(startsAt).toLocaleString(),
      button("Begins now", () => tell("begin-interview", { id })),
      button("Ends now", () => tell("end-interview", { id })),
      button("Business cancels", () => tell("cancel-interview", { id })),
    );
  // A position may come without a list of times; it then counts as 0 free times.
  const opening = ({ id, name, availableInterviews }) =>
    row(
      name,
      `${availableInterviews?.length ?? 0} free times`,
      button("Somebody books the first", () => tell("take-slot", { positionId: id })),
      button("Closes", () => tell("close-position", { positionId: id })),
    );
  return [
    section("Interviews", ...ahead.map(interview)),
    section("Openings", ...positions.map(opening)),
  ];
}
