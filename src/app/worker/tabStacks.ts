/*
 * Declares what can be opened inside each tab of the worker app, as plain data for the navigator.
 * The five exported stacks repeat some route names on purpose of reach: `KelvoProfile`,
 * `ConnectionList` and `ChatChannel` are in each of them, so those screens can open within the
 * current tab. `ChatChannel` is the same shared `ChatStack` throughout, while the other repeats
 * are separate entries that have to be changed one by one. The stacks differ in where swiping back
 * is off and when the tab bar shows.
 */
import { createModalTransitionConfig } from "#/navigation/transitions";
import type { Stack } from "#/navigation/tree";
import { MorePlaceholder } from "../MorePlaceholder";
import { placeholder } from "../Placeholder";
import { ChatStack, isAtFirstScreen } from "../stacks";

/** The tabs of the worker app. */

export const FeedTabStack: Stack = {
  kind: "stack",
  initial: "FeedHome",
  noSwipeBack: "all",
  routes: {
    FeedHome: placeholder("FeedScene"),
    FeedPostDetail: placeholder("FeedPostDetailScene"),
    FeedReactionDetail: placeholder("FeedReactionDetailScene"),
    FeedDetail: placeholder("FeedDetailScene"),
    KelvoProfile: placeholder("KelvoProfileScene"),
    ConnectionList: placeholder("ConnectionListScene"),
    ChatChannel: ChatStack,
    PositionDetails: placeholder("PositionDetailsScene"),
    FeedNotification: placeholder("FeedNotificationScene"),
    Referrals: placeholder("ReferralsScene"),
  },
};

/**
 * Shares four routes with `FeedTabStack`, among them `Referrals`. Like that stack it sets no
 * `showsTabBar` and leaves the tab bar to the navigator's default.
 */
export const NetworkTabStack: Stack = {
  kind: "stack",
  initial: "Network",
  noSwipeBack: "all",
  routes: {
    Network: placeholder("NetworkScene"),
    ConnectionList: placeholder("ConnectionListScene"),
    KelvoProfile: placeholder("KelvoProfileScene"),
    ConnectionsSearch: placeholder("ConnectionsSearchScene"),
    ChatChannel: ChatStack,
    Referrals: placeholder("ReferralsScene"),
    ConnectionInboxList: placeholder("ConnectionInboxListScene"),
  },
};

/**
 * Mounted by the profile tab under the route `EditAccountInfo`, which is also the name of its own
 * first screen. The name therefore stands for the whole stack outside and for one screen inside.
 */
const EditAccountStack: Stack = {
  kind: "stack",
  initial: "EditAccountInfo",
  routes: {
    EditProfileAccount: placeholder("EditProfileAccountScene"),
    EditPreferences: placeholder("EditGigPreferencesScene"),
    EditAccountInfo: placeholder("EditAccountInfoScene"),
    PhoneVerificationEdit: placeholder("PhoneVerificationScene"),
  },
};

/**
 * Serves both the transition and the tab bar of the profile tab, so a name added here changes the
 * two together. `as const` keeps the literal names instead of widening them to `string`.
 */
const risingFromProfile = [
  "AddSkill",
  "AddJob",
  "AddReference",
  "ReferencesModal",
  "MemberExperience",
  "ChatChannel",
] as const;

/**
 * Widened to plain strings so that `includes` accepts any route name; on the literal type it would
 * take just the listed ones. `EditAccountInfo` hides the tab bar as well but stays out of the
 * rising transitions.
 */
const withoutTabBar: readonly string[] = [...risingFromProfile, "EditAccountInfo"];

/** Every home has it: who is banned from the feed must be able to sign out too. */
export const ProfileWithMoreTabStack: Stack = {
  kind: "stack",
  initial: "ProProfile",
  noSwipeBack: ["KelvoExperience"],
  transition: createModalTransitionConfig(risingFromProfile, ["ProProfile"]),
  // The topmost screen alone decides. `["ProProfile", "AddJob"]` hides the bar, and going back to
  // `["ProProfile"]` brings it back. An empty list falls back to "", which is not in the list, so
  // the bar shows.
  showsTabBar: (open) => !withoutTabBar.includes(open.at(-1) ?? ""),
  routes: {
    ProProfile: placeholder("ProProfileScene", "More"),
    FavoritedWorkplace: placeholder("FavoritedWorkplaceScene"),
    ReferencesModal: placeholder("ReferencesModalScene"),
    AddJob: placeholder("AddJobScene"),
    AddReference: placeholder("AddReferenceScene"),
    KelvoExperience: placeholder("AllKelvoExperienceScene"),
    EditAccountInfo: EditAccountStack,
    EarningDetail: placeholder("EarningDetailScene"),
    GigDetail: placeholder("GigDetailsScene"),
    GigConnections: placeholder("GigConnectionsScene"),
    ChatChannel: ChatStack,
    ConnectionsInbox: placeholder("ConnectionsInboxScene"),
    ConnectionList: placeholder("ConnectionListScene"),
    KelvoProfile: placeholder("KelvoProfileScene"),
    ConnectionsSearch: placeholder("ConnectionsSearchScene"),
    MemberExperience: placeholder("MemberExperienceScene"),
    AddSkill: placeholder("MemberProfileEditSkills"),
    More: MorePlaceholder,
    Referrals: placeholder("ReferralsScene"),
    WebView: placeholder("WebViewScene"),
    Video: placeholder("OrientationVideoScene"),
    ChangePassword: placeholder("ChangePasswordScene"),
    Payment: placeholder("PaymentScene"),
    AddPaymentMethod: placeholder("AddPaymentMethodScene"),
    PaymentMethodsList: placeholder("PaymentMethodsListScene"),
    RestaurantsSorter: placeholder("RestaurantsSorterScene"),
    Workplaces: placeholder("WorkplacesScene"),
  },
};

/** It opens on the application, which lets an approved worker through to the gigs. */
export const GigsStack: Stack = {
  kind: "stack",
  initial: "GigsEntry",
  transition: createModalTransitionConfig(
    ["MemberExperience", "AddReferences"],
    ["WorkHistory", "References", "GigsEntry"],
  ),
  // Two rules hide the bar. `PersonalInfo` in second place hides it for as long as it stays there,
  // so `["GigsEntry", "PersonalInfo", "ChooseRoles"]` has no bar although `ChooseRoles` is on top.
  // The two modal screens hide it only while topmost. `["GigsEntry", "Gigs", "GigDetail"]` meets
  // neither rule and keeps the bar, as does `["GigsEntry"]`, where `open[1]` is undefined.
  showsTabBar: (open) =>
    open[1] !== "PersonalInfo" &&
    !["MemberExperience", "AddReferences"].includes(open.at(-1) ?? ""),
  routes: {
    GigsEntry: placeholder("GigsEntryScene"),
    PersonalInfo: placeholder("PersonalInfoScene"),
    ChooseRoles: placeholder("ChooseRolesScene"),
    WorkHistory: placeholder("WorkHistoryScene"),
    References: placeholder("ReferencesScene"),
    AddReferences: placeholder("GigOnboardingAddReferenceScene"),
    MemberExperience: placeholder("MemberExperienceScene"),
    ApplicationInReview: placeholder("ApplicationInReviewScene"),
    Gigs: placeholder("GigsQVScene"),
    GigDetail: placeholder("GigDetailsScene"),
    Map: placeholder("MapScene"),
    SignUpForms: placeholder("SignUpFormsScene"),
    Review: placeholder("ReviewScene"),
    AddPaymentMethod: placeholder("AddPaymentMethodScene"),
    OrgUserProfile: placeholder("OrgUserProfileScene"),
    ChatChannel: ChatStack,
    GigConnections: placeholder("GigConnectionsScene"),
    KelvoProfile: placeholder("KelvoProfileScene"),
    ConnectionList: placeholder("ConnectionListScene"),
    Referrals: placeholder("ReferralsScene"),
  },
};

/**
 * The bar shows on the first screen alone: `["Hiring", "PositionDetails"]` already hides it,
 * unlike in the gigs tab, where details keep it.
 */
export const HiringStack: Stack = {
  kind: "stack",
  initial: "Hiring",
  showsTabBar: isAtFirstScreen,
  routes: {
    Hiring: placeholder("HiringScene"),
    PositionDetails: placeholder("PositionDetailsScene"),
    ChatChannel: ChatStack,
    KelvoProfile: placeholder("KelvoProfileScene"),
    HiringReview: placeholder("HiringReviewScene"),
    ConnectionList: placeholder("ConnectionListScene"),
  },
};
