/*
 * Reports the Network tab, screens and events in separate groups, through isMobile and without a
 * prefix.
 */
import type { ConnectionType } from "#/domain/constants/connections";
import { screen, track } from "./isMobile";

/**
 * A request is reported by its own id, a suggestion by the profileUserId that onMember takes.
 */
const onRequest = (event: string) => (connectionRequestId: number) =>
  track(event, { connectionRequestId });
const onMember = (event: string) => (profileUserId: number) => track(event, { profileUserId });

/** The Network tab and its full lists. */
export const networkAnalytics = {
  analyticsScreen: {
    networkHome: () => screen("Network Home Scene"),
    // The type becomes part of the name, so each ConnectionType reports as a screen of its own.
    connectionListDetail: (type: ConnectionType) => screen(`Network ${type} List Detail Scene`),
  },
  analyticsTrack: {
    connectionRequestAccepted: onRequest("connectionRequestAccepted"),
    connectionSuggestionAccepted: onMember("connectionSuggestionAccepted"),
    connectionRequestIgnored: onRequest("connectionRequestIgnored"),
    connectionSuggestionIgnored: onMember("connectionSuggestionIgnored"),
  },
};
