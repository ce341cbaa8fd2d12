/*
 * Gathers the screens of this feature in one object, each behind a function that returns its
 * component. The imports are static, so loading this module loads the screens' modules too; the
 * functions put off only the reading of each binding.
 */
import { ChangePasswordScene } from "./account/ChangePasswordScene";
import { EditAccountInfoScene } from "./account/EditAccountInfoScene";
import { ConnectionListScene } from "./connections/ConnectionListScene";
import { EarningDetailScene } from "./earnings/EarningDetailScene";
import { AllKelvoExperienceScene } from "./experience/AllKelvoExperienceScene";
import { KelvoProfileScene } from "./member/KelvoProfileScene";
import { MoreScene } from "./menu/MoreScene";
import { OrientationVideoScene } from "./menu/OrientationVideoScene";
import { OrgUserProfileScene } from "./orgUser/OrgUserProfileScene";
import { ProProfileScene } from "./own/ProProfileScene";
import { AddPaymentMethodScene } from "./payment/AddPaymentMethodScene";
import { PaymentMethodsListScene } from "./payment/PaymentMethodsListScene";
import { PaymentScene } from "./payment/PaymentScene";
import { AllReferencesScene } from "./references/AllReferencesScene";
import { ReferencesModalScene } from "./references/ReferencesModalScene";
import { MemberProfileEditSkills } from "./skills/MemberProfileEditSkills";
import { WebViewScene } from "./web/WebViewScene";
import { AddJobScene } from "./workHistory/AddJobScene";
import { AddReferenceScene } from "./workHistory/AddReferenceScene";
import { MemberExperienceScene } from "./workHistory/MemberExperienceScene";
import { FavoritedWorkplaceScene } from "./workplaces/FavoritedWorkplaceScene";
import { RestaurantsSorterScene } from "./workplaces/RestaurantsSorterScene";
import { WorkplacesScene } from "./workplaces/WorkplacesScene";

/** Profiles, and the worker's own account. */
export const profile = {
  // Calling an entry gives the component and does not render it. Reading it that late also helps
  // when a screen's module imports its way back here, as a binding read too early would not be set
  // yet.
  KelvoProfileScene: () => KelvoProfileScene,
  ConnectionListScene: () => ConnectionListScene,
  OrgUserProfileScene: () => OrgUserProfileScene,
  ProProfileScene: () => ProProfileScene,
  FavoritedWorkplaceScene: () => FavoritedWorkplaceScene,
  ReferencesModalScene: () => ReferencesModalScene,
  AllReferencesScene: () => AllReferencesScene,
  AddJobScene: () => AddJobScene,
  AddReferenceScene: () => AddReferenceScene,
  AllKelvoExperienceScene: () => AllKelvoExperienceScene,
  MemberExperienceScene: () => MemberExperienceScene,
  // The one key without the Scene ending, so code that builds keys from that ending would miss it.
  MemberProfileEditSkills: () => MemberProfileEditSkills,
  EditAccountInfoScene: () => EditAccountInfoScene,
  EarningDetailScene: () => EarningDetailScene,
  MoreScene: () => MoreScene,
  WebViewScene: () => WebViewScene,
  OrientationVideoScene: () => OrientationVideoScene,
  ChangePasswordScene: () => ChangePasswordScene,
  // The payment screens lean on each other: this one opens the list of types, that list opens the
  // form, and the form goes back by two to land here again. A screen put between them would need
  // that count changed.
  PaymentScene: () => PaymentScene,
  AddPaymentMethodScene: () => AddPaymentMethodScene,
  PaymentMethodsListScene: () => PaymentMethodsListScene,
  RestaurantsSorterScene: () => RestaurantsSorterScene,
  WorkplacesScene: () => WorkplacesScene,
};
