/*
 * Defines the stacks behind the tabs of the business app, along with the chat and payment stacks
 * that more than one of them nests. Inner stacks are declared first, because the outer ones read
 * them while the module loads. The same scene may be listed in several stacks, so a change to a
 * scene can show in more than one tab.
 */
import { createModalTransitionConfig } from "#/navigation/transitions";
import type { Stack } from "#/navigation/tree";
import { account, booking, calendar, profile, social } from "../scenes/scenes";
import { chatStack, inboxTabStack, isAtFirstScreen } from "../stacks";

/** The tabs of the business app. */

export const ChatStack = chatStack({ ShiftDetailFromChat: calendar.ShiftDetailsScene });

/**
 * Built on the same ChatStack that the calendar and profile stacks nest, so a change to that one
 * reaches all three.
 */
export const InboxTabStack = inboxTabStack(ChatStack);

/**
 * Used whole by both the calendar and the profile stack. Its scenes for a new payment method and
 * for Plaid are also listed singly in the calendar stack, under the same names.
 */
const BookPaymentsStack: Stack = {
  kind: "stack",
  initial: "Payments",
  routes: {
    Payments: account.PaymentScene,
    EditPaymentMethod: account.EditPaymentMethodScene,
    NewPaymentMethod: account.NewPaymentMethodScene,
    AddPaymentMethod: account.AddPaymentMethodScene,
    PlaidAuthenticator: account.PlaidAuthenticatorScene,
    WebView: profile.WebViewScene,
  },
};

/**
 * The names in the transition and in noSwipeBack repeat keys of routes, so rename them together.
 * The scene behind ShiftDetail is also handed to the chat stack, there as ShiftDetailFromChat.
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
  noSwipeBack: ["ShiftRequest"],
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
    OnsiteContact: account.OnsiteContactScene,
    KelvoProfile: profile.KelvoProfileScene,
    LocationDetail: account.LocationDetailsScene,
    Favorite: calendar.FavoritesForLocationScene,
    ChatChannel: ChatStack,
    ConnectionList: profile.ConnectionListScene,
    Payments: BookPaymentsStack,
    // An order opens these by themselves, and goes on once there is something that pays for it.
    NewPaymentMethod: account.NewPaymentMethodScene,
    PlaidAuthenticator: account.PlaidAuthenticatorScene,
    WebView: profile.WebViewScene,
  },
};

/**
 * Me and Teammate draw the same scene, so a change to OrgUserProfileScene shows in both.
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
    Users: account.UsersScene,
    Teammate: profile.OrgUserProfileScene,
    LocationDetail: account.LocationDetailsScene,
    InviteTeammate: account.InviteTeammateScene,
    WorkExperienceEdit: account.WorkExperienceEditScene,
    Business: account.BusinessEditScene,
    Locations: account.LocationsScene,
    SelectLocations: account.SelectLocationsScene,
    KelvoProfile: profile.KelvoProfileScene,
    ChatChannel: ChatStack,
    ConnectionsInbox: social.ConnectionsInboxScene,
    ConnectionList: profile.ConnectionListScene,
    ConnectionsSearch: social.ConnectionsSearchScene,
  },
};

/**
 * SelectLocations is the same scene as in the profile stack, and WebView the same as in the
 * payments and calendar stacks.
 */
export const BookMoreStack: Stack = {
  kind: "stack",
  initial: "More",
  transition: createModalTransitionConfig(["Account"], ["More"]),
  showsTabBar: isAtFirstScreen,
  routes: {
    More: account.MoreScene,
    Account: account.AccountScene,
    Promotions: account.PromotionsScene,
    WebView: profile.WebViewScene,
    Referrals: social.ReferralsScene,
    ChangePassword: profile.ChangePasswordScene,
    SelectLocations: account.SelectLocationsScene,
  },
};
