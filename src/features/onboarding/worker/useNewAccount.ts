import { type ApiResult, isSuccess } from "#/state/api/call";
import { useNewSession } from "../useNewSession";
import { useSignIn } from "../useSignIn";

/** Whether the server refused an account because its email or phone is known. */
export const isTaken = (error: string) => error.includes("unique");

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
    return isSuccess(known) ? known : created;
  };
}
