import { placeholder } from "#/navigation/Placeholder";
import { LocationsScene } from "./locations/LocationsScene";
import { MoreScene } from "./menu/MoreScene";
import { AccountScene } from "./people/AccountScene";
import { InviteTeammateScene } from "./people/InviteTeammateScene";
import { SelectLocationsScene } from "./people/SelectLocationsScene";
import { UsersScene } from "./people/UsersScene";
import {
  LocationDetailPlaceholder,
  NewPaymentMethodPlaceholder,
  OnsiteContactPlaceholder,
} from "./placeholders";
import { PromotionsScene } from "./promotions/PromotionsScene";

/** The business's own account. */
export const account = {
  MoreScene: () => MoreScene,
  AccountScene: () => AccountScene,
  PromotionsScene: () => PromotionsScene,
  PaymentScene: placeholder("PaymentScene"),
  EditPaymentMethodScene: placeholder("EditPaymentMethodScene"),
  NewPaymentMethodScene: () => NewPaymentMethodPlaceholder,
  AddPaymentMethodScene: placeholder("AddPaymentMethodScene"),
  PlaidAuthenticatorScene: placeholder("PlaidAuthenticatorScene"),
  LocationsScene: () => LocationsScene,
  LocationDetailsScene: () => LocationDetailPlaceholder,
  SelectLocationsScene: () => SelectLocationsScene,
  OnsiteContactScene: () => OnsiteContactPlaceholder,
  UsersScene: () => UsersScene,
  InviteTeammateScene: () => InviteTeammateScene,
  WorkExperienceEditScene: placeholder("WorkExperienceEditScene"),
  BusinessEditScene: placeholder("BusinessEditScene"),
};
