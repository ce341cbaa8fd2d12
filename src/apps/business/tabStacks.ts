/*
 * Builds the stack of screens behind each tab of the business app, along with the chat and payment
 * stacks nested in them. A screen that several tabs can reach is listed in each of their stacks,
 * so it opens within the tab the user is in. The order of the constants matters: a stack is read
 * as soon as another one names it, so ChatStack and BookPaymentsStack must stand above their
 * users.
 */
import { createModalTransitionConfig } from "#/navigation/transitions";
import type { Stack } from "#/navigation/tree";
import { booking, businessAccount, calendar, profile, social } from "../scenes/scenes";
import { chatStack, inboxTabStack, isAtFirstScreen } from "../stacks";

/** The tabs of the business app. */

export const ChatStack = chatStack({ ShiftDetailFromChat: calendar.ShiftDetailsScene });

/**
 * Takes the finished ChatStack, so a chat opened from the inbox has the same routes as one opened
 * from the calendar or a profile.
 */
export const InboxTabStack = inboxTabStack(ChatStack);

/**
 * Nested under Payments in both the calendar and the profile stack, so a route added here can be
 * reached from both tabs.
 */
const BookPaymentsStack: Stack = {
  kind: "stack",
  initial: "Payments",
  routes: {
    Payments: businessAccount.PaymentScene,
    EditPaymentMethod: businessAccount.EditPaymentMethodScene,
    NewPaymentMethod: businessAccount.NewPaymentMethodScene,
    AddPaymentMethod: businessAccount.AddPaymentMethodScene,
    PlaidAuthenticator: businessAccount.PlaidAuthenticatorScene,
    WebView: profile.WebViewScene,
  },
};

/**
 * The names in transition and noSwipeBack are keys of routes below. Renaming a route such as
 * ShiftRequest means changing it in each list too, as well as in openBusinessLink, which navigates
 * to it.
 */
export const BookCalendarStack: Stack = {
  kind: "stack",
  initial: "Calendar",
  transition: createModalTransitionConfig(
    ["ShiftRequest", "SunsettingGigsInfo"],
    ["Calendar", "Pros"],
  ),
  showsTabBar: isAtFirstScreen,
  // A swipe would throw away what was typed, or leave an order that is under way.
  noSwipeBack: ["ShiftRequest", "EditShift", "Review"],
  routes: {
    Calendar: calendar.CalendarScene,
    Review: calendar.ReviewScene,
    Pros: calendar.ProsScene,
    ShiftRequest: booking.ShiftRequestScene,
    SunsettingGigsInfo: booking.SunsettingShiftsInfoScene,
    SunsettingGigsDownload: booking.SunsettingShiftsDownloadScene,
    ShiftDetail: calendar.ShiftDetailsScene,
    EditShift: booking.EditShiftRequestScene,
    ShiftSummary: booking.ShiftSummaryScene,
    OnsiteContact: businessAccount.OnsiteContactScene,
    KelvoProfile: profile.KelvoProfileScene,
    LocationDetail: businessAccount.LocationDetailsScene,
    Favorite: calendar.FavoritesForLocationScene,
    ChatChannel: ChatStack,
    ConnectionList: profile.ConnectionListScene,
    Payments: BookPaymentsStack,
    // An order opens these by themselves, and goes on once there is something that pays for it.
    NewPaymentMethod: businessAccount.NewPaymentMethodScene,
    PlaidAuthenticator: businessAccount.PlaidAuthenticatorScene,
    WebView: profile.WebViewScene,
  },
};

/**
 * Me and Teammate are two routes to one scene, so a teammate's profile can lie above the user's
 * own in the same stack. Links for "me" and for pending invites lead to Me and ConnectionsInbox by
 * these names.
 */
export const BookProfileStack: Stack = {
  kind: "stack",
  initial: "Me",
  transition: createModalTransitionConfig(
    ["LocationDetail", "WorkExperienceEdit", "Business"],
    ["Locations", "Me"],
  ),
  showsTabBar: isAtFirstScreen,
  routes: {
    Me: profile.OrgUserProfileScene,
    Payments: BookPaymentsStack,
    Users: businessAccount.UsersScene,
    Teammate: profile.OrgUserProfileScene,
    LocationDetail: businessAccount.LocationDetailsScene,
    InviteTeammate: businessAccount.InviteTeammateScene,
    WorkExperienceEdit: businessAccount.WorkExperienceEditScene,
    Business: businessAccount.BusinessEditScene,
    Locations: businessAccount.LocationsScene,
    SelectLocations: businessAccount.SelectLocationsScene,
    KelvoProfile: profile.KelvoProfileScene,
    ChatChannel: ChatStack,
    ConnectionsInbox: social.ConnectionsInboxScene,
    ConnectionList: profile.ConnectionListScene,
    ConnectionsSearch: social.ConnectionsSearchScene,
  },
};

/**
 * The links for settings and referrals navigate to Account and Referrals by name. SelectLocations
 * is also in the profile stack, so each of the two tabs opens its own.
 */
export const BookMoreStack: Stack = {
  kind: "stack",
  initial: "More",
  transition: createModalTransitionConfig(["Account"], ["More"]),
  showsTabBar: isAtFirstScreen,
  routes: {
    More: businessAccount.MoreScene,
    Account: businessAccount.AccountScene,
    Promotions: businessAccount.PromotionsScene,
    WebView: profile.WebViewScene,
    Referrals: social.ReferralsScene,
    ChangePassword: profile.ChangePasswordScene,
    SelectLocations: businessAccount.SelectLocationsScene,
  },
};
