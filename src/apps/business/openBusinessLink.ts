/*
 * Maps the key of a link to a screen of the business app, with a role or a tab taken from its
 * query. A key without a case opens nothing.
 */
import {
  CONNECTIONS_PENDING_INVITES_SCENE_KEY,
  REFERRAL_SCENE_KEY,
} from "#/domain/constants/links";
import type { AppLink } from "#/navigation/appLinks";
import { navigate, openAbove } from "#/navigation/navigation";
import { BusinessActions } from "#/state/business/actions";
import type { Dispatch } from "#/state/dispatch";

/** Opens what a link names. */
export function openBusinessLink({ key, query }: AppLink, dispatch: Dispatch) {
  switch (key) {
    case "book":
      // A role of "12" gives 12. A missing one gives NaN, which is replaced just as 0 is.
      dispatch(BusinessActions.setRoleToBook(Number(query.role) || ""));
      return navigate("ShiftRequest", {});
    case "settings":
      return navigate("Account");
    case "payments":
      return openAbove("Payments");
    case CONNECTIONS_PENDING_INVITES_SCENE_KEY:
      return navigate("ConnectionsInbox", { defaultTab: Number(query.tab ?? 0) });
    case REFERRAL_SCENE_KEY:
      return navigate("Referrals");
    case "users":
      return openAbove("Users");
    case "me":
      return navigate("Me");
  }
}
