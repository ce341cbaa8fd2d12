import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { NO_BUSINESS } from "#/state/business/account/me";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { useSignIn } from "../../useSignIn";
import { type Business, businessBodyOf } from "./business";

/** Creates the business of this account, and signs in to it. */
export function useCreateBusiness({ email, password }: { email: string; password: string }) {
  const dispatch = useAppDispatch();
  const signIn = useSignIn();

  return async (business: Business): Promise<ApiResult> => {
    // An earlier try may have created it, though its answer was lost. There must not be two.
    const known = await signIn(email, password);
    if (isSuccess(known) || known.error !== NO_BUSINESS) return known;

    const body = businessBodyOf(business);
    const organization = JSON.stringify(body);
    KelvoAnalytics.track("signUp", { step: "organization", action: "submit", organization });
    const created = await dispatch(BusinessActions.createMyOrg(body));
    return isSuccess(created) ? signIn(email, password) : created;
  };
}
