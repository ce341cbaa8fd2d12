import { AddressBookActions } from "../addressBook";
import { ApplicationActions } from "./account/application";
import { EarningsActions } from "./account/earnings";
import { ExperienceActions } from "./account/experience";
import { ProfileActions } from "./account/profile";
import { RoleActions } from "./account/roles";
import { SignInActions } from "./account/signIn";
import { SkillActions } from "./account/skills";
import { WorkplaceActions } from "./account/workplaces";
import { DoubtActions } from "./gigs/doubts";
import { GigActions } from "./gigs/gigs";
import { OfferActions } from "./gigs/offers";
import { ShiftDayActions } from "./gigs/shiftDay";
import { HiringActions } from "./hiring";
import { NavigationActions } from "./navigation";
import { OnboardingActions } from "./onboarding";
import { PlaceActions } from "./places";

/** The requests and local actions of the worker app. */
export const WorkerActions = {
  ...SignInActions,
  ...ProfileActions,
  ...ApplicationActions,
  ...OnboardingActions,
  ...RoleActions,
  ...ExperienceActions,
  ...EarningsActions,
  ...SkillActions,
  ...WorkplaceActions,
  ...AddressBookActions,
  ...GigActions,
  ...OfferActions,
  ...ShiftDayActions,
  ...DoubtActions,
  ...HiringActions,
  ...PlaceActions,
  ...NavigationActions,
};
