/*
 * Maps scene names to functions that return the matching component, so whoever holds the table can
 * look a scene up by name without importing its module. The imports are static, so the modules
 * load together with this one; the functions only put off reading the imported binding until they
 * are called.
 */
import { BusinessEditScene } from "./business/BusinessEditScene";
import { LocationDetailsScene } from "./locations/LocationDetailsScene";
import { LocationsScene } from "./locations/LocationsScene";
import { OnsiteContactScene } from "./locations/OnsiteContactScene";
import { MoreScene } from "./menu/MoreScene";
import { AddPaymentMethodScene } from "./payments/AddPaymentMethodScene";
import { EditPaymentMethodScene } from "./payments/EditPaymentMethodScene";
import { NewPaymentMethodScene } from "./payments/NewPaymentMethodScene";
import { PaymentScene } from "./payments/PaymentScene";
import { PlaidAuthenticatorScene } from "./payments/PlaidAuthenticatorScene";
import { AccountScene } from "./people/AccountScene";
import { InviteTeammateScene } from "./people/InviteTeammateScene";
import { SelectLocationsScene } from "./people/SelectLocationsScene";
import { UsersScene } from "./people/UsersScene";
import { WorkExperienceEditScene } from "./people/WorkExperienceEditScene";
import { PromotionsScene } from "./promotions/PromotionsScene";

/** The business's own account. */
export const businessAccount = {
  // An entry has to be called first: businessAccount.MoreScene() gives the component itself, not a
  // rendered element.
  MoreScene: () => MoreScene,
  AccountScene: () => AccountScene,
  PromotionsScene: () => PromotionsScene,
  PaymentScene: () => PaymentScene,
  EditPaymentMethodScene: () => EditPaymentMethodScene,
  // Resolves to the component from the payments folder, not to NewPaymentMethodPlaceholder,
  // although that one passes the same name to Placeholder.
  NewPaymentMethodScene: () => NewPaymentMethodScene,
  AddPaymentMethodScene: () => AddPaymentMethodScene,
  PlaidAuthenticatorScene: () => PlaidAuthenticatorScene,
  LocationsScene: () => LocationsScene,
  LocationDetailsScene: () => LocationDetailsScene,
  SelectLocationsScene: () => SelectLocationsScene,
  OnsiteContactScene: () => OnsiteContactScene,
  UsersScene: () => UsersScene,
  InviteTeammateScene: () => InviteTeammateScene,
  WorkExperienceEditScene: () => WorkExperienceEditScene,
  BusinessEditScene: () => BusinessEditScene,
};
