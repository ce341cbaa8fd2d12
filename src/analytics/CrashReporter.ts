/*
 * Tells Bugsnag to start and whom crashes concern; a missing id or email is sent as an empty
 * string.
 */
import { getFullName } from "#/domain/getFullName";
import { tell } from "#/platform/services/tell";

type Person = { id?: number | null; firstName?: string; lastName?: string; email?: string };

export const CrashReporter = {
  init: () => tell("bugsnag start", {}),
  identify: ({ id, email = "", ...person }: Person) =>
    tell("bugsnag identify", { id: String(id ?? ""), name: getFullName(person), email }),
};
