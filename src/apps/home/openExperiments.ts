/*
 * Lists the experiments whose values the store lacks and turns each into a question that can be
 * asked later. The build picks the worker or the business table, the store filters it, and the
 * person's details are added to what is left.
 */
import {
  EXPERIMENT_IDS,
  type ExperimentName,
  type ExperimentProperty,
  EXPERIMENT_OUT_IDS as OUT,
} from "#/domain/constants/experiments";
import { isProApp } from "#/platform/build/client";
import type { Thunk } from "#/state/dispatch";
import { ExperimentActions, type MeExperiments } from "#/state/experiments";
import type { Question } from "#/ui/hooks/useAsk";

/**
 * The name and the property together find the stored value. `whose` picks the details sent along;
 * without it they are those of `person`.
 */
type Asked = [name: ExperimentName, out: ExperimentProperty, whose?: "id" | "organization"];

const worker: Asked[] = [
  [EXPERIMENT_IDS.SUGGESTED_GIGS, OUT.SUGGESTED_GIGS_ENABLED, "id"],
  [EXPERIMENT_IDS.PRO_CHAT, OUT.CHAT_INITIATION_ENABLED],
  [EXPERIMENT_IDS.CONNECTIONS, OUT.CONNECTIONS_ENABLED],
  [EXPERIMENT_IDS.PRO_SHIFT_CODE, OUT.PRO_SHIFT_CODE_ENABLED],
  [EXPERIMENT_IDS.PRO_EXCLUSIVITY, OUT.PRO_EXCLUSIVITY_ENABLED],
  [EXPERIMENT_IDS.CHAT_SEARCH, OUT.CHAT_SEARCH_ENABLED],
  [EXPERIMENT_IDS.CORVANE_SIGN_UP, OUT.CORVANE_SIGN_UP_ENABLED, "id"],
  [EXPERIMENT_IDS.FEED, OUT.FEED_ENABLED],
  [EXPERIMENT_IDS.FEED_RANKING_NAME, OUT.FEED_RANKING_NAME],
  [EXPERIMENT_IDS.FEED_MENTIONS, OUT.FEED_MENTIONS_ENABLED],
  [EXPERIMENT_IDS.FEED_MENTIONS_PARSING, OUT.FEED_MENTIONS_PARSING_ENABLED],
  [EXPERIMENT_IDS.FEED_PUBLIC_GROUP, OUT.FEED_PUBLIC_GROUP_ENABLED],
  [EXPERIMENT_IDS.FEED_UGC, OUT.FEED_UGC_ENABLED],
  [EXPERIMENT_IDS.PHONE_VERIFICATION, OUT.PHONE_VERIFICATION_ENABLED],
  [EXPERIMENT_IDS.HOME_TAB_NAV_BAR, OUT.HOME_TAB_NAV_BAR_ENABLED],
  [EXPERIMENT_IDS.PHONE_VERIFICATION_LOGGED_IN, OUT.PHONE_VERIFICATION_LOGGED_IN_ENABLED],
];

/**
 * CUSTOMER_CHAT fills the same property as PRO_CHAT does for workers, but under its own name and
 * for the organization.
 */
const business: Asked[] = [
  [EXPERIMENT_IDS.CONNECTIONS, OUT.CONNECTIONS_ENABLED],
  [EXPERIMENT_IDS.CUSTOMER_CHAT, OUT.CHAT_INITIATION_ENABLED, "organization"],
  [EXPERIMENT_IDS.CHAT_SEARCH, OUT.CHAT_SEARCH_ENABLED],
  [EXPERIMENT_IDS.MULTIDAY_SHIFTS, OUT.MULTIDAY_SHIFTS_ENABLED, "organization"],
];

type Person = { id?: number; email?: string; organizationId?: number };
type State = { me: { experiments: MeExperiments } };

/** The experiments that the screens behind the home depend on, but for those that are known already. */
export const openExperiments =
  ({ id: userId, email, organizationId }: Person): Thunk<Question[], State> =>
  (dispatch, getState) => {
    // Read once per dispatch: answers that arrive later don't shorten a list already returned.
    const { experiments } = getState().me;
    const owners = {
      id: { userId },
      person: { email, userId },
      organization: { email, organizationId },
    };
    // Only undefined counts as unknown. A stored false is an answer, so that experiment isn't
    // asked about again.
    return (isProApp ? worker : business)
      .filter(([name, out]) => experiments[name]?.[out] === undefined)
      .map(([name, out, whose]) => {
        // SUGGESTED_GIGS is marked "id" and sends `{ userId, out }`; CONNECTIONS has no mark and
        // sends `{ email, userId, out }`.
        const options = { ...owners[whose ?? "person"], out };
        // Nothing is requested until the caller runs the returned function.
        return () => dispatch(ExperimentActions.getMeExperiment(name, options));
      });
  };
