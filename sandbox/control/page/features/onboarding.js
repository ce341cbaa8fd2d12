/*
 * Draws the applicants with a button for each status, and the references whose survey can be
 * answered. The names and numbers of the statuses come from the server.
 */
import { ask, button, row, section, start, tell } from "../dom.js";

/** The staff look through the applications, and references fill out their survey. */
export async function onboarding() {
  const { statuses, applicants, references } = await ask("/applications");
  // "In review" stands for 0, which is also what an applicant without an `archive_status` counts
  // as, so one button is pressed for them too.
  const choices = [["In review", 0], ...Object.entries(statuses)];
  const applicant = ({ firstName, email, archive_status: held = 0 }) =>
    row(
      firstName,
      email,
      button("Sign in", () =>
        start("worker", `/control/sign-in?applying=true&email=${encodeURIComponent(email)}`),
      ),
      ...choices.map(([name, status]) =>
        button(name, () => tell("archive", { email, status }), status === held),
      ),
      button("Paused 4 months ago", () => tell("archive", { email, status: 230, daysAgo: 125 })),
    );
  const reference = ({ id, name, phone }) =>
    row(
      name,
      phone,
      button("Answers the survey", () => tell(`survey/${id}`, {})),
    );
  return [
    section("Applications", ...applicants.map(applicant)),
    section("References", ...references.map(reference)),
  ];
}
