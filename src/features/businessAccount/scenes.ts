import { placeholder } from "#/navigation/Placeholder";
import { MorePlaceholder } from "#/shared/session/MorePlaceholder";

/** The business's own account. */
export const account = {
  MoreScene: () => MorePlaceholder,
  AccountScene: placeholder("AccountScene"),
  PromotionsScene: placeholder("PromotionsScene"),
  PaymentScene: placeholder("PaymentScene"),
  EditPaymentMethodScene: placeholder("EditPaymentMethodScene"),
  NewPaymentMethodScene: placeholder("NewPaymentMethodScene"),
  AddPaymentMethodScene: placeholder("AddPaymentMethodScene"),
  PlaidAuthenticatorScene: placeholder("PlaidAuthenticatorScene"),
  LocationsScene: placeholder("LocationsScene"),
  LocationDetailsScene: placeholder("LocationDetailsScene"),
  SelectLocationsScene: placeholder("SelectLocationsScene"),
  OnsiteContactScene: placeholder("OnsiteContactScene"),
  UsersScene: placeholder("UsersScene"),
  InviteTeammateScene: placeholder("InviteTeammateScene"),
  WorkExperienceEditScene: placeholder("WorkExperienceEditScene"),
  BusinessEditScene: placeholder("BusinessEditScene"),
};
