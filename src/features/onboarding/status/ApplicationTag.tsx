/*
 * Turns the worker's record and the archive reason into one coloured tag through
 * applicationStatus, and shows nothing while either is still outstanding.
 */
import { applicationStatus } from "#/domain/signUp/applicationStatus";
import { strings } from "#/strings/tableA";
import { Tag } from "#/ui/lists/Tag";
import type { Application } from "./useApplication";

type Props = Pick<Application, "user" | "archive" | "isUnknown">;

/** Where the application stands, in a word. */
export function ApplicationTag({ user, archive, isUnknown }: Props) {
  // Before the user has loaded or the archive reason is known, any tag would be a guess.
  if (!user || isUnknown) return null;
  // A user may lack a worker record, and an empty one stands in. Approved and waitlisted share a
  // colour and differ only in their text.
  switch (applicationStatus(user.worker ?? {}, archive)) {
    case "approved":
      return <Tag extraPadding basil copy={strings.application_approved} />;
    case "inReview":
      return <Tag extraPadding mango copy={strings.application_in_review} />;
    case "waitlisted":
      return <Tag extraPadding basil copy={strings.application_approved_waitlisted} />;
    case "returned":
      return <Tag extraPadding pomodoro copy={strings.application_returned} />;
  }
}
