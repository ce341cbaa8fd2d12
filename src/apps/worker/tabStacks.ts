/*
 * Describes the stack behind each tab as plain data: its pages, the first one, where swiping back
 * is off, what rises as a modal and when the tab bar shows. The same scenes appear in several
 * stacks, so a profile or a chat can open within the tab where the worker is. ChatStack comes
 * first because the other stacks nest it.
 */
import { createModalTransitionConfig } from "#/navigation/transitions";
import type { Stack } from "#/navigation/tree";
import { feed, gigs, hiring, homes, onboarding, profile, social } from "../scenes/scenes";
import { chatStack, inboxTabStack, isAtFirstScreen } from "../stacks";

/** The tabs of the worker app. */

export const ChatStack = chatStack({
  GigDetailFromChat: gigs.GigDetailsScene,
  GigConnections: social.GigConnectionsScene,
  Map: gigs.MapScene,
  Review: gigs.ReviewScene,
});

/**
 * Built around the same ChatStack as the other tabs, so a page added to the chat there is added
 * here too.
 */
export const InboxTabStack = inboxTabStack(ChatStack);

/**
 * FeedHome is where links to the feed and to the groups lead, with initialTab 0 or 1. A change of
 * its name has to be made in openWorkerLink as well.
 */
export const FeedTabStack: Stack = {
  kind: "stack",
  initial: "FeedHome",
  noSwipeBack: "all",
  routes: {
    FeedHome: feed.FeedScene,
    FeedPostDetail: feed.FeedPostDetailScene,
    FeedReactionDetail: feed.FeedReactionDetailScene,
    FeedDetail: feed.FeedDetailScene,
    KelvoProfile: profile.KelvoProfileScene,
    ConnectionList: profile.ConnectionListScene,
    ChatChannel: ChatStack,
    PositionDetails: hiring.PositionDetailsScene,
    FeedNotification: feed.FeedNotificationScene,
    Referrals: social.ReferralsScene,
  },
};

/**
 * ConnectionInboxList here and ConnectionsInbox in the profile stack are different scenes under
 * different names, so one can't stand in for the other when navigating. Links to pending invites
 * use the latter.
 */
export const NetworkTabStack: Stack = {
  kind: "stack",
  initial: "Network",
  noSwipeBack: "all",
  routes: {
    Network: social.NetworkScene,
    ConnectionList: profile.ConnectionListScene,
    KelvoProfile: profile.KelvoProfileScene,
    ConnectionsSearch: social.ConnectionsSearchScene,
    ChatChannel: ChatStack,
    Referrals: social.ReferralsScene,
    ConnectionInboxList: social.ConnectionInboxListScene,
  },
};

/**
 * It opens on EditAccountInfo although that isn't listed first: `initial` decides, not the order
 * of the routes. The profile stack holds this whole stack under that same name, EditAccountInfo.
 */
const EditAccountStack: Stack = {
  kind: "stack",
  initial: "EditAccountInfo",
  opensAlone: true,
  routes: {
    EditProfileAccount: onboarding.EditProfileAccountScene,
    EditPreferences: onboarding.EditGigPreferencesScene,
    EditAccountInfo: profile.EditAccountInfoScene,
    PhoneVerificationEdit: onboarding.PhoneVerificationScene,
  },
};

/**
 * Used twice: for the modal transition and, through the list below, to hide the tab bar. A name
 * added here gets both.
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
 * EditAccountInfo hides the tab bar without rising as a modal, so it is added only here. The wider
 * type is needed because `includes` on the literal names would refuse an arbitrary string.
 */
const withoutTabBar: readonly string[] = [...risingFromProfile, "EditAccountInfo"];

/** Part of every home, because `More` is where people sign out. */
export const ProfileWithMoreTabStack: Stack = {
  kind: "stack",
  initial: "ProProfile",
  noSwipeBack: ["KelvoExperience", "Review"],
  transition: createModalTransitionConfig(risingFromProfile, ["ProProfile"]),
  // Only the topmost page counts. With ProProfile and AddJob open the bar is hidden; with
  // ProProfile and More it shows. If nothing is open, the empty string matches no name and the bar
  // shows.
  showsTabBar: (open) => !withoutTabBar.includes(open.at(-1) ?? ""),
  routes: {
    ProProfile: profile.ProProfileScene,
    FavoritedWorkplace: profile.FavoritedWorkplaceScene,
    ReferencesModal: profile.ReferencesModalScene,
    AllReferences: profile.AllReferencesScene,
    AddJob: profile.AddJobScene,
    AddReference: profile.AddReferenceScene,
    KelvoExperience: profile.AllKelvoExperienceScene,
    EditAccountInfo: EditAccountStack,
    EarningDetail: profile.EarningDetailScene,
    GigDetail: gigs.GigDetailsScene,
    GigConnections: social.GigConnectionsScene,
    Review: gigs.ReviewScene,
    ChatChannel: ChatStack,
    ConnectionsInbox: social.ConnectionsInboxScene,
    ConnectionList: profile.ConnectionListScene,
    KelvoProfile: profile.KelvoProfileScene,
    ConnectionsSearch: social.ConnectionsSearchScene,
    MemberExperience: profile.MemberExperienceScene,
    AddSkill: profile.MemberProfileEditSkills,
    More: profile.MoreScene,
    Referrals: social.ReferralsScene,
    WebView: profile.WebViewScene,
    Video: profile.OrientationVideoScene,
    ChangePassword: profile.ChangePasswordScene,
    Payment: profile.PaymentScene,
    AddPaymentMethod: profile.AddPaymentMethodScene,
    PaymentMethodsList: profile.PaymentMethodsListScene,
    RestaurantsSorter: profile.RestaurantsSorterScene,
    Workplaces: profile.WorkplacesScene,
  },
};

/** Opens on the application form, which sends approved workers straight on to their gigs. */
export const GigsStack: Stack = {
  kind: "stack",
  initial: "GigsEntry",
  // A signature that begins at the left would close the papers, and in a review BACK means one step.
  noSwipeBack: ["SignUpForms", "Review"],
  transition: createModalTransitionConfig(
    ["MemberExperience", "AddReferences"],
    ["WorkHistory", "References", "GigsEntry"],
  ),
  // Two rules with different reach. PersonalInfo as the second page hides the bar for everything
  // opened above it: GigsEntry, PersonalInfo, ChooseRoles has no bar, although ChooseRoles isn't
  // in the list. The four listed names hide it only while they are on top, so it is back when they
  // close. GigsEntry followed by GigDetail meets neither rule and keeps the bar.
  showsTabBar: (open) =>
    open[1] !== "PersonalInfo" &&
    !["MemberExperience", "AddReferences", "EditProfileAccount", "PhoneVerificationEdit"].includes(
      open.at(-1) ?? "",
    ),
  routes: {
    GigsEntry: homes.GigsEntryScene,
    PersonalInfo: onboarding.PersonalInfoScene,
    ChooseRoles: onboarding.ChooseRolesScene,
    WorkHistory: onboarding.WorkHistoryScene,
    References: onboarding.ReferencesScene,
    AddReferences: onboarding.GigOnboardingAddReferenceScene,
    MemberExperience: profile.MemberExperienceScene,
    ApplicationInReview: onboarding.ApplicationInReviewScene,
    GigDetail: gigs.GigDetailsScene,
    Map: gigs.MapScene,
    SignUpForms: onboarding.SignUpFormsScene,
    EditProfileAccount: onboarding.EditProfileAccountScene,
    PhoneVerificationEdit: onboarding.PhoneVerificationScene,
    WebView: profile.WebViewScene,
    Review: gigs.ReviewScene,
    AddPaymentMethod: profile.AddPaymentMethodScene,
    OrgUserProfile: profile.OrgUserProfileScene,
    ChatChannel: ChatStack,
    GigConnections: social.GigConnectionsScene,
    KelvoProfile: profile.KelvoProfileScene,
    ConnectionList: profile.ConnectionListScene,
    Referrals: social.ReferralsScene,
  },
};

/**
 * The tab bar depends on isAtFirstScreen and not on a list of names as in the profile and gigs
 * stacks, so a page added here needs no entry for it.
 */
export const HiringStack: Stack = {
  kind: "stack",
  initial: "Hiring",
  noSwipeBack: ["HiringReview"],
  showsTabBar: isAtFirstScreen,
  routes: {
    Hiring: hiring.HiringScene,
    PositionDetails: hiring.PositionDetailsScene,
    ChatChannel: ChatStack,
    KelvoProfile: profile.KelvoProfileScene,
    HiringReview: hiring.HiringReviewScene,
    ConnectionList: profile.ConnectionListScene,
  },
};
