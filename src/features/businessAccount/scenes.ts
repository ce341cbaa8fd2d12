import { placeholder } from "#/navigation/Placeholder";
import { MorePlaceholder } from "#/shared/session/MorePlaceholder";
import {
  LocationDetailPlaceholder,
  NewPaymentMethodPlaceholder,
  OnsiteContactPlaceholder,
} from "./placeholders";

/** The business's own account. */
export const account = {
  MoreScene: () => MorePlaceholder,
  AccountScene: placeholder("AccountScene"),
  PromotionsScene: placeholder("PromotionsScene"),
  PaymentScene: placeholder("PaymentScene"),
  EditPaymentMethodScene: placeholder("EditPaymentMethodScene"),
  NewPaymentMethodScene: () => NewPaymentMethodPlaceholder,
  AddPaymentMethodScene: placeholder("AddPaymentMethodScene"),
  PlaidAuthenticatorScene: placeholder("PlaidAuthenticatorScene"),
  LocationsScene: placeholder("LocationsScene"),
  LocationDetailsScene: () => LocationDetailPlaceholder,
  SelectLocationsScene: placeholder("SelectLocationsScene"),
  OnsiteContactScene: () => OnsiteContactPlaceholder,
  UsersScene: placeholder("UsersScene"),
  InviteTeammateScene: placeholder("InviteTeammateScene"),
  WorkExperienceEditScene: placeholder("WorkExperienceEditScene"),
  BusinessEditScene: placeholder("BusinessEditScene"),
};
