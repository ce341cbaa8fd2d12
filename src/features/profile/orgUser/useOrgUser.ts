/*
 * Loads a member who books for a business, work history included, and reports requests to connect
 * in the way meant for them.
 */
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { useMember } from "../member/useMember";

const parts = { includesWorkHistory: true };

/** Somebody who books for a business. */
export const useOrgUser = (userId: number) =>
  useMember(userId, parts, (isFromChat) =>
    connectionsAnalytics.analyticsTrack.connectionRequestSent(userId, undefined, isFromChat),
  );
