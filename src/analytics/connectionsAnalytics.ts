/*
 * Offers the reports about connections as functions in two groups: screens that were shown and
 * things that were done. Entries with no property, or with `profileUserId` alone, mostly come from
 * the three makers below; the others spell out what they send. The makers run when the module
 * loads, but nothing is reported until an entry is called.
 */
import { screen, track } from "./isMobile";
import type { SuggestedConnectionsData } from "./suggestedConnections";

/**
 * A missing id is allowed and is passed on as it is, without a check.
 */
type Id = number | string | null | undefined;

/** Where the person stood to whom a request went. */
type Context =
  "Suggested Connection" | "Other Connections" | "Search" | "Gig Review" | "Shift Review";

type SuggestionRequest = {
  performedByUserId: Id;
  recipientUserId: Id;
  recipientSuggestionReason: string | null;
  userConnectionRequestId: Id;
};

/**
 * The returned function ignores its arguments, so it can serve as a press handler without the
 * touch event getting into the report.
 */
const onScreen = (name: string) => () => screen(name);
const onEvent = (event: string) => () => track(event);
/**
 * Here the first argument is reported as the id, so the result has to be called with one and not
 * handed over as a press handler.
 */
const onPerson = (event: string) => (profileUserId: Id) => track(event, { profileUserId });

/** Everything about connections but the Network tab. */
export const connectionsAnalytics = {
  analyticsScreen: {
    removeConnectionModal: onScreen("removeConnectionModal"),
    chatEducationModalInboundInvite: onScreen("chatEducationModalInboundInvite"),
    chatEducationModalOutboundInvite: onScreen("chatEducationModalOutboundInvite"),
    chatEducationModalNoInvite: onScreen("chatEducationModalNoInvite"),
    connectionListScene: (profileUserId: Id, tab: string | null | undefined, number: number) =>
      screen("connectionListScene", { profileUserId, tab, number }),
    connectionsSearchScene: onScreen("connectionsSearchScene"),
    // `data` is sent whole: each of its fields becomes a property of the report.
    suggestedConnectionsResultsScene: (data: SuggestedConnectionsData) =>
      screen("Suggested Connections Results Scene", data),
    invitesScene: (profileUserId: Id) => screen("invitesScene", { profileUserId }),
  },

  analyticsTrack: {
    connectionsBarFromProfilePressed: onPerson("connectionsBarFromProfilePressed"),
    // Leaving out `number` reports 0, while `connectionListScene` above insists on it.
    connectionsTabBarFromConnectionListPressed: (profileUserId: Id, tab: string, number = 0) =>
      track("connectionsTabBarFromConnectionListPressed", { profileUserId, tab, number }),
    connectionRequestFromReviewSent: onPerson("connectionRequestFromReviewSent"),
    connectionAccepted: (profileUserId: Id, isFromChatEducationModal = false) =>
      track("connectionAccepted", { profileUserId, isFromChatEducationModal }),
    // The two flags are told apart by position alone. To set `isFromReviewScene` the caller has to
    // write the flag before it too, as in `(7, "Gig Review", false, true)`.
    connectionRequestSent: (
      profileUserId: Id,
      context: Context | undefined,
      isFromChatEducationModal = false,
      isFromReviewScene = false,
    ) =>
      track("connectionRequestSent", {
        profileUserId,
        context,
        isFromChatEducationModal,
        isFromReviewScene,
      }),
    // Carries both sides and the request itself, where `connectionRequestSent` has a single
    // `profileUserId`.
    connectionSuggestionsRequestSent: (sent: SuggestionRequest) =>
      track("Connection Suggestions Request Sent", sent),
    connectionRequestWithdraw: (profileUserId: Id, isFromChatEducationModal = false) =>
      track("connectionRequestWithdraw", { profileUserId, isFromChatEducationModal }),
    connectionRemoved: (profileUserId: Id, succeeded: boolean) =>
      track("connectionRemoved", { profileUserId, succeeded }),
    chatEducationModalDismissedInboundInvite: onEvent("chatEducationModalDismissedInboundInvite"),
    chatEducationModalDismissedOutboundInvite: onEvent("chatEducationModalDismissedOutboundInvite"),
    chatEducationModalDismissedNoInvite: onEvent("chatEducationModalDismissedNoInvite"),
    connectionsSearchResultPressed: onPerson("connectionsSearchResultPressed"),
    /** The name that was searched for is nobody else's business. */
    connectionsSearchResultRecorded: (business: string, number: number, results: number[]) =>
      track("connectionsSearchResultRecorded", {
        business,
        number,
        results: JSON.stringify(results),
      }),
    invitationShareButtonClicked: onPerson("invitationShareButtonClicked"),
    inviteFriendsButtonClicked: onPerson("inviteFriendsButtonClicked"),
  },
};
