import { placeholder } from "#/navigation/Placeholder";
import { ChangePasswordScene } from "./account/ChangePasswordScene";
import { ConnectionListScene } from "./connections/ConnectionListScene";
import { EarningDetailScene } from "./earnings/EarningDetailScene";
import { MoreScene } from "./menu/MoreScene";
import { ProProfileScene } from "./own/ProProfileScene";
import { AddPaymentMethodScene } from "./payment/AddPaymentMethodScene";
import { PaymentMethodsListScene } from "./payment/PaymentMethodsListScene";
import { PaymentScene } from "./payment/PaymentScene";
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
  KelvoProfileScene: placeholder("KelvoProfileScene"),
  ConnectionListScene: () => ConnectionListScene,
  OrgUserProfileScene: placeholder("OrgUserProfileScene"),
  ProProfileScene: () => ProProfileScene,
  FavoritedWorkplaceScene: () => FavoritedWorkplaceScene,
  ReferencesModalScene: placeholder("ReferencesModalScene"),
  AddJobScene: () => AddJobScene,
  AddReferenceScene: () => AddReferenceScene,
  AllKelvoExperienceScene: placeholder("AllKelvoExperienceScene"),
  MemberExperienceScene: () => MemberExperienceScene,
  MemberProfileEditSkills: () => MemberProfileEditSkills,
  EditAccountInfoScene: placeholder("EditAccountInfoScene"),
  EarningDetailScene: () => EarningDetailScene,
  MoreScene: () => MoreScene,
  WebViewScene: () => WebViewScene,
  OrientationVideoScene: placeholder("OrientationVideoScene"),
  ChangePasswordScene: () => ChangePasswordScene,
  PaymentScene: () => PaymentScene,
  AddPaymentMethodScene: () => AddPaymentMethodScene,
  PaymentMethodsListScene: () => PaymentMethodsListScene,
  RestaurantsSorterScene: () => RestaurantsSorterScene,
  WorkplacesScene: () => WorkplacesScene,
};
