import { useEffect } from "react";
import { useStore } from "react-redux";
import type { AppLink } from "#/navigation/appLinks";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { type BranchParams, getInstallParams } from "#/platform/links/branch";
import { storage } from "#/platform/storage/storage";
import { useLinks } from "#/shared/session/useLinks";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { UtilActions } from "#/state/util";
import { useAct } from "#/ui/hooks/useAct";

/** What to do with the links and referrals that bring somebody to the signed-out app. */
export function useEntryLinks() {
  const { params } = useScreen("Tutorial");
  const dispatch = useAppDispatch();
  const store = useStore<BusinessAppState>();

  function follow({ key, query }: AppLink) {
    if (!query.c) return false;
    if (key === "reset") navigate("ResetPassword", { c: query.c });
    else invitation.run(query);
  }

  const invitation = useAct(
    (query: AppLink["query"]) => dispatch(BusinessActions.getPrefilledInfo(query)),
    ({ response }) => response && navigate("SignUpUser", { user: response }),
  );

  function takeReferral({ ref }: BranchParams, isNew = true) {
    if (typeof ref !== "string" || ref === "") return;
    void storage.set("referralFollowed", "true");
    dispatch(UtilActions.setReferredByCode(ref));
    // Somebody who is doing something else already isn't interrupted.
    if (isNew && store.getState().router.routeName === "Tutorial") navigate("SignUpUser");
  }

  /** The service tells at every start what led to the install. Only the first time opens the page. */
  async function takeInstall() {
    const install = await getInstallParams();
    takeReferral(install, (await storage.get("referralFollowed")) === null);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    // Who has just signed out needs no other account.
    if (!params.fromHome) takeInstall().catch(console.error);
  }, []);

  useLinks(follow, takeReferral);
}
