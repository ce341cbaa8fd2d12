import { isProApp } from "#/platform/build/client";
import { useIsImpersonation } from "#/state/hooks";
import { Toast } from "#/ui/display/Toast";

/** Reminds a staff member of whose account this is. */
export function ImpersonationToast() {
  const isImpersonation = useIsImpersonation();
  if (!isImpersonation) return null;
  const repeatAfter = isProApp ? undefined : 15_000;
  return <Toast text="This is an impersonation session" repeatAfter={repeatAfter} />;
}
