/*
 * Passes the `branch` messages on to the Branch SDK. The anonymous id travels as request metadata,
 * apart from the identity that a login sets.
 */
import branch, { BranchEvent } from "react-native-branch";
import type { Service } from "./messages";

export const startBranch = (): Service => ({
  "branch identify": ({ id }) => branch.setIdentity(id),
  "branch device": ({ anonymousId }) =>
    branch.setRequestMetadata("$segment_anonymous_id", anonymousId),
  "branch logout": () => branch.logout(),
  "branch event": ({ name, customData }) =>
    new BranchEvent(name, undefined, { customData }).logEvent(),
});
