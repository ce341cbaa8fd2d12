import { useEffect, useState } from "react";
import { useStore } from "react-redux";
import { IMPERSONATION_SCENE_KEY } from "#/domain/constants/links";
import type { AppLink } from "#/navigation/appLinks";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { type BranchParams, getInstallParams } from "#/platform/links/branch";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { UtilActions } from "#/state/util";
import { useLinks } from "#/ui/hooks/useLinks";

/** Follows the links and referrals that bring somebody to the signed-out app. */
export function useEntryLinks() {
  const { params } = useScreen("Tutorial");
  const dispatch = useAppDispatch();
  const store = useStore<BusinessAppState>();
  const [impersonationToken, setImpersonationToken] = useState<string | null>(null);

  async function follow({ key, query }: AppLink) {
    if (key === IMPERSONATION_SCENE_KEY) return setImpersonationToken(query.token ?? null);
    if (!query.c) return;
    if (key === "reset") return navigate("ResetPassword", { c: query.c });
    const result = await dispatch(BusinessActions.getPrefilledInfo(query));
    if (isSuccess(result) && result.response) navigate("SignUpUser", { user: result.response });
  }

  function takeReferral({ ref }: BranchParams) {
    if (typeof ref !== "string" || ref === "") return;
    dispatch(UtilActions.setReferredByCode(ref));
    // Somebody who is doing something else already isn't interrupted.
    if (store.getState().router.routeName === "Tutorial") navigate("SignUpUser");
  }

  useLinks(follow, takeReferral);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    // Who has just signed out needs no other account.
    if (!params.fromHome) getInstallParams().then(takeReferral, console.error);
  }, []);

  return { impersonationToken, dismissImpersonation: () => setImpersonationToken(null) };
}
