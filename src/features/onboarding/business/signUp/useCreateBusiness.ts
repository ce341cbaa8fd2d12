import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { formatE164 } from "#/domain/phone/phone";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { NO_BUSINESS } from "#/state/business/account/me";
import type { OrganizationBody } from "#/state/business/account/organization";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { useSignIn } from "../../useSignIn";

export const emptyBusiness = {
  name: "",
  title: "",
  category: "",
  address: "",
  city: "",
  state: "",
  zipCode: "",
  phone: "",
  placeId: "",
};

/** What is asked about a business. `title` is the user's own, `address` the line of the street. */
export type Business = typeof emptyBusiness;

function bodyOf({
  category,
  address,
  phone,
  ...rest
}: Business): OrganizationBody & { title: string } {
  const { city, state, zipCode } = rest;
  const kind = category.toLowerCase();
  return {
    ...rest,
    address: `${address}, ${city}, ${state} ${zipCode}`,
    addressLines: { line_1: address },
    phone: formatE164(phone),
    catering: kind === "catering",
    commissary: kind === "commissary",
  };
}

/** Creates the business of this account, and signs in to it. */
export function useCreateBusiness({ email, password }: { email: string; password: string }) {
  const dispatch = useAppDispatch();
  const signIn = useSignIn();

  return async (business: Business): Promise<ApiResult> => {
    // An earlier try may have created it, though its answer was lost. There must not be two.
    const known = await signIn(email, password);
    if (isSuccess(known) || known.error !== NO_BUSINESS) return known;

    const body = bodyOf(business);
    const organization = JSON.stringify(body);
    KelvoAnalytics.track("signUp", { step: "organization", action: "submit", organization });
    const created = await dispatch(BusinessActions.createMyOrg(body));
    return isSuccess(created) ? signIn(email, password) : created;
  };
}
