/*
 * Saves the account from the first page of the business sign-up in a way that can be repeated, for
 * example after stepping back or after a lost answer. save decides between change and create, and
 * tries a sign-in when the email or phone is already taken. The function that the hook returns
 * wraps save and remembers the saved address in ownEmail, which makes the next save a change. On
 * mount the hook also reports the page and fetches the referral parameters, which create adds to
 * its completion event.
 */
import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { withoutSecrets } from "#/analytics/withoutSecrets";
import type { InvitedUser } from "#/domain/records/organization";
import { type BranchParams, getReferringParams } from "#/platform/links/branch";
import { tell } from "#/platform/services/tell";
import { type ApiResult, isSignedOut, isSuccess } from "#/state/api/call";
import type { OrgUserBody } from "#/state/business/account/signIn";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { useNewSession } from "../../useNewSession";
import { useSignIn } from "../../useSignIn";
import { businessDraft } from "./businessDraft";

const step = "user";

/** Which of the two belongs to another account, if the server refused this one because of that. */
export const whichIsTaken = (error: string) =>
  (["email", "phone"] as const).find((field) => error.includes(`${field} must be unique`));

/** Creates the account of somebody who signs up, or changes it if it exists already. */
export function useSaveAccount(invited: InvitedUser | undefined) {
  const dispatch = useAppDispatch();
  const store = useStore<BusinessAppState>();
  const inNewSession = useNewSession();
  const signIn = useSignIn();
  /** The address of the account that this form has created. */
  const [ownEmail, setOwnEmail] = useState<string>();
  // Stays an empty object until the parameters arrive, and also if fetching them fails. A ref is
  // enough because nothing on screen depends on them.
  const link = useRef<BranchParams>({});

  // The logout waits until the parameters have been read. It also follows a failed read, since
  // console.error handles the rejection and the chain goes on.
  useEffect(() => {
    KelvoAnalytics.screen("signUp", { step });
    getReferringParams()
      .then((params) => {
        link.current = params;
      }, console.error)
      .then(() => tell("branch logout", {}));
  }, []);

  async function create(account: OrgUserBody) {
    KelvoAnalytics.track("signUp", { step, action: "submit" });
    const result = await inNewSession(() => dispatch(BusinessActions.createNewUser(account)));
    if (isSuccess(result)) {
      const { userId } = result.response;
      KelvoAnalytics.track("signUp", { step, result: "success", userId, email: account.email });
      const branchLinkParams = JSON.stringify(withoutSecrets(link.current));
      const customData = { screen: "signUp", step, branchLinkParams };
      tell("branch event", { name: "signUpComplete", customData });
    }
    return result;
  }

  async function change(account: OrgUserBody) {
    const result = await dispatch(BusinessActions.updateMe(account));
    const event = isSuccess(result) ? "saveProfileSucceeded" : "saveProfileFailed";
    // The blank password has to come after the spread; otherwise the typed one would go to the
    // analytics.
    KelvoAnalytics.track(event, { view: "signUp", step, userData: { ...account, password: "" } });
    return result;
  }

  async function save(account: OrgUserBody): Promise<ApiResult> {
    const { user } = store.getState().me;
    // The account exists if this form has saved it before, or if the signed-in user is the invited
    // one. The test for `invited` comes first because two missing addresses would also compare as
    // equal.
    if (ownEmail || (invited && invited.email === user?.email)) {
      const changed = await change(account);
      // Any answer other than a lost session is final, including a refusal. Without a session
      // there is nothing to change, so the code goes on to create.
      if (!isSignedOut(changed)) return changed;
    }
    const created = await create(account);
    // Only a taken email or phone makes the sign-in below worth trying; other errors go straight
    // back to the form.
    if (isSuccess(created) || !whichIsTaken(created.error)) return created;

    // An earlier try may have created it, though its answer was lost. Then the password fits.
    const known = await signIn(account.email, account.password);
    if (isSuccess(known)) return known;
    // The sign-in can fail and still leave a user in the store. Then the account is theirs and
    // gets the values typed now. Otherwise the first refusal is returned, so that the form can
    // still name the taken field.
    const isTheirs = store.getState().me.user !== null;
    return isTheirs ? change(account) : created;
  }

  return async (account: OrgUserBody) => {
    const result = await save(account);
    if (isSuccess(result)) {
      // ownEmail is still the address from the previous save here, so the business draft can
      // follow from the old address to the new one. On the first save there is nothing to move.
      if (ownEmail) businessDraft.move(ownEmail, account.email);
      setOwnEmail(account.email);
    }
    return result;
  };
}
