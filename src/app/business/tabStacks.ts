import { createModalTransitionConfig } from "#/navigation/transitions";
import type { Stack } from "#/navigation/tree";
import { MorePlaceholder } from "../MorePlaceholder";
import { placeholder } from "../Placeholder";
import { ChatStack, isAtFirstScreen } from "../stacks";

/** The tabs of the business app. */

const BookPaymentsStack: Stack = {
  kind: "stack",
  initial: "Payments",
  routes: {
    Payments: placeholder("PaymentScene"),
    EditPaymentMethod: placeholder("EditPaymentMethodScene"),
    NewPaymentMethod: placeholder("NewPaymentMethodScene"),
    AddPaymentMethod: placeholder("AddPaymentMethodScene"),
    PlaidAuthenticator: placeholder("PlaidAuthenticatorScene"),
    WebView: placeholder("WebViewScene"),
  },
};

export const BookCalendarStack: Stack = {
  kind: "stack",
  initial: "Calendar",
  transition: createModalTransitionConfig(
    ["ShiftRequest", "SunsettingGigsInfo"],
    ["Calendar", "Pros"],
  ),
  showsTabBar: isAtFirstScreen,
  routes: {
    Calendar: placeholder("CalendarScene", "ShiftRequest"),
    Review: placeholder("ReviewScene"),
    Pros: placeholder("ProsScene"),
    ShiftRequest: placeholder("ShiftRequestScene"),
    SunsettingGigsInfo: placeholder("SunsettingShiftsInfoScene"),
    SunsettingGigsDownload: placeholder("SunsettingShiftsDownloadScene"),
    ShiftDetail: placeholder("ShiftDetailsScene"),
    EditShift: placeholder("EditShiftRequestScene"),
    ShiftSummary: placeholder("ShiftSummaryScene"),
    OnsiteContact: placeholder("OnsiteContactScene"),
    KelvoProfile: placeholder("KelvoProfileScene"),
    LocationDetail: placeholder("LocationDetailsScene"),
    Favorite: placeholder("FavoritesForLocationScene"),
    ChatChannel: ChatStack,
    ConnectionList: placeholder("ConnectionListScene"),
    Payments: BookPaymentsStack,
    NewPaymentMethod: placeholder("NewPaymentMethodScene"),
  },
};

export const BookProfileStack: Stack = {
  kind: "stack",
  initial: "Me",
  transition: createModalTransitionConfig(
    ["LocationDetail", "WorkExperienceEdit", "Business"],
    ["Locations", "Me"],
  ),
  showsTabBar: isAtFirstScreen,
  routes: {
    Me: placeholder("OrgUserProfileScene"),
    Payments: BookPaymentsStack,
    Users: placeholder("UsersScene"),
    Teammate: placeholder("OrgUserProfileScene"),
    LocationDetail: placeholder("LocationDetailsScene"),
    InviteTeammate: placeholder("InviteTeammateScene"),
    WorkExperienceEdit: placeholder("WorkExperienceEditScene"),
    Business: placeholder("BusinessEditScene"),
    Locations: placeholder("LocationsScene"),
    SelectLocations: placeholder("SelectLocationsScene"),
    KelvoProfile: placeholder("KelvoProfileScene"),
    ChatChannel: ChatStack,
    ConnectionsInbox: placeholder("ConnectionsInboxScene"),
    ConnectionList: placeholder("ConnectionListScene"),
    ConnectionsSearch: placeholder("ConnectionsSearchScene"),
  },
};

export const BookMoreStack: Stack = {
  kind: "stack",
  initial: "More",
  transition: createModalTransitionConfig(["Account"], ["More"]),
  showsTabBar: isAtFirstScreen,
  routes: {
    More: MorePlaceholder,
    Account: placeholder("AccountScene"),
    Promotions: placeholder("PromotionsScene"),
    WebView: placeholder("WebViewScene"),
    Referrals: placeholder("ReferralsScene"),
    ChangePassword: placeholder("ChangePasswordScene"),
    SelectLocations: placeholder("SelectLocationsScene"),
  },
};
