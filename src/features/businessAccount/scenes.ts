import { placeholder } from "#/navigation/Placeholder";
import { BusinessEditScene } from "./business/BusinessEditScene";
import { LocationDetailsScene } from "./locations/LocationDetailsScene";
import { LocationsScene } from "./locations/LocationsScene";
import { OnsiteContactScene } from "./locations/OnsiteContactScene";
import { MoreScene } from "./menu/MoreScene";
import { AccountScene } from "./people/AccountScene";
import { InviteTeammateScene } from "./people/InviteTeammateScene";
import { SelectLocationsScene } from "./people/SelectLocationsScene";
import { UsersScene } from "./people/UsersScene";
import { NewPaymentMethodPlaceholder } from "./placeholders";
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
  LocationDetailsScene: () => LocationDetailsScene,
  SelectLocationsScene: () => SelectLocationsScene,
  OnsiteContactScene: () => OnsiteContactScene,
  UsersScene: () => UsersScene,
  InviteTeammateScene: () => InviteTeammateScene,
  WorkExperienceEditScene: placeholder("WorkExperienceEditScene"),
  BusinessEditScene: () => BusinessEditScene,
};
