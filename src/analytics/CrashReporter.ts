import { tell } from "#/platform/services/tell";

type Person = { id?: number | null; firstName?: string; lastName?: string; email?: string };

export const CrashReporter = {
  init: () => tell("bugsnag start", {}),
  identify: ({ id, firstName = "", lastName = "", email = "" }: Person) =>
    tell("bugsnag identify", { id: String(id ?? ""), name: `${firstName} ${lastName}`, email }),
};
