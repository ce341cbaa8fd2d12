import { type ApiResult, isRefusal, isSuccess } from "#/state/api/call";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
import { useNewSession } from "../useNewSession";
import { useSignIn } from "../useSignIn";

/** Whether the server refused an account because its email or phone is known. */
const isTaken = (error: string) => error.includes("unique");

export const tellRefusal = (error: string) =>
  openNext({
    title: strings.whoops,
    subTitle: isTaken(error) ? strings.you_may_already_have : error,
    negativeText: strings.close,
  });

/**
 * Creates an account. If an earlier try did so although its answer was lost, what was typed signs in to
 * it.
 */
export function useNewAccount() {
  const inNewSession = useNewSession();
  const signIn = useSignIn();
  return async (
    create: () => Promise<ApiResult>,
    { email, password }: { email: string; password: string },
  ): Promise<ApiResult> => {
    const created = await inNewSession(create);
    if (isSuccess(created) || !isTaken(created.error)) return created;
    const known = await signIn(email, password);
    // Without an answer nobody knows whose account it is.
    return isSuccess(known) || !isRefusal(known) ? known : created;
  };
}
