import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { bodyOf, isStoredAs } from "#/shared/places/form/placeForm";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { NO_BUSINESS } from "#/state/business/account/me";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import { useSignIn } from "../../useSignIn";
import { type Business, businessBodyOf } from "./business";

const tellWentThrough = () =>
  new Promise<void>((onClosed) => {
    const subTitle = strings.last_try_went_through;
    openNext({ title: "Whoops!", subTitle, negativeText: "OK" }, { onClosed });
  });

/** Creates the business of this account, and signs in to it. */
export function useCreateBusiness({ email, password }: { email: string; password: string }) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<BusinessAppState>();
  const signIn = useSignIn();

  return async (business: Business): Promise<ApiResult> => {
    // An earlier try may have created it, though its answer was lost. There must not be two.
    const known = await signIn(email, password);
    if (isSuccess(known)) {
      // What was corrected since then is missing there.
      if (!isStoredAs(ownOrganization(getState()), bodyOf(business))) await tellWentThrough();
      return known;
    }
    if (known.error !== NO_BUSINESS) return known;

    const body = businessBodyOf(business);
    const organization = JSON.stringify(body);
    KelvoAnalytics.track("signUp", { step: "organization", action: "submit", organization });
    const created = await dispatch(BusinessActions.createMyOrg(body));
    return isSuccess(created) ? signIn(email, password) : created;
  };
}
