/*
 * Works out what a referral promises, from the experiment answers in the store with fixed defaults
 * beneath them. useAskReferralRewards sends the requests and reports the exposure, while
 * useReferralRewards only reads, so it gives the defaults as long as the store holds no answer.
 * Both go through termsOf, so what is shown and what is reported are merged by the same rule.
 */
import { useStore } from "react-redux";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { workAnalytics } from "#/analytics/workAnalytics";
import { EXPERIMENT_OUT_IDS, type ExperimentProperty } from "#/domain/constants/experiments";
import { REFERRAL_REWARD } from "#/domain/constants/referrals";
import { isProApp } from "#/platform/build/client";
import { isAnswer } from "#/state/api/call";
import { ExperimentActions, type ExperimentResult, type MeExperiments } from "#/state/experiments";
import { useAppDispatch, useSharedState, useWorkerState } from "#/state/hooks";
import { useAsk } from "#/ui/hooks/useAsk";

/**
 * These serve as computed keys below, so the defaults, the requested properties and the lookup in
 * an answer all use the same ids.
 */
const {
  P2C_REFERRAL_REWARD_TYPE: TYPE,
  P2C_REFERRAL_REWARD_VALUE: REFERRAL,
  P2C_REFERRER_REWARD_VALUE: REFERRER,
  C2C_REFERRER_REWARD_TYPE: REFERRER_TYPE,
  P2P_REFER_WITH_CLIENT_SMS: BY_PHONE,
} = EXPERIMENT_OUT_IDS;

/** The programmes, and what each promises while no experiment says otherwise. */
const programmes = {
  /** A Pro refers a restaurant. */
  P2CReferral: {
    [TYPE]: REFERRAL_REWARD.P2C_CREDIT_REWARD,
    [REFERRAL]: REFERRAL_REWARD.P2C_DEFAULT_REFERRAL_REWARD_VALUE,
    [REFERRER]: REFERRAL_REWARD.P2C_DEFAULT_REFERRER_REWARD_VALUE,
  },
  /** A Pro refers a Pro. */
  P2PReferral: { [BY_PHONE]: false },
  /** A restaurant refers a restaurant. */
  C2CReferral: {
    [REFERRER_TYPE]: REFERRAL_REWARD.C2C_CREDIT_REWARD,
    [REFERRER]: REFERRAL_REWARD.C2C_DEFAULT_REFERRER_REWARD_VALUE,
    [TYPE]: REFERRAL_REWARD.C2C_CREDIT_REWARD,
    [REFERRAL]: REFERRAL_REWARD.C2C_DEFAULT_REFERRAL_REWARD_VALUE,
  },
} satisfies MeExperiments;

type Programme = keyof typeof programmes;

function termsOf(programme: Programme, experiments: MeExperiments): ExperimentResult {
  // A programme without an answer counts as an empty one, so all its defaults apply.
  const answer = experiments[programme] ?? {};
  const properties = Object.entries(programmes[programme]) as [ExperimentProperty, string][];
  // Only null and undefined give way to the default; an answered 0 or false stands. The result has
  // just the properties listed for the programme, so anything else in the answer is dropped.
  return Object.fromEntries(properties.map(([name, usual]) => [name, answer[name] ?? usual]));
}

/** What a worker and a restaurant get when the restaurant signs up with the worker's code. */
export function useReferralRewards() {
  const terms = termsOf(
    "P2CReferral",
    useWorkerState(({ me }) => me.experiments),
  );
  // Converted here so that callers get one string and two numbers whatever form the answer has:
  // "25" becomes 25.
  return {
    P2CReferralRewardType: String(terms[TYPE]),
    P2CReferralRewardValue: Number(terms[REFERRAL]),
    P2CReferrerRewardValue: Number(terms[REFERRER]),
  };
}

/** Asks for the terms of some programmes when the screen opens, and reports what the user is offered. */
export function useAskReferralRewards(...asked: Programme[]) {
  const dispatch = useAppDispatch();
  // The store itself, because ask needs the experiments as they are after its await. A value
  // selected during the render would still be the one from before the answer.
  const { getState } = useStore<{ me: { experiments: MeExperiments } }>();
  const userId = useSharedState(({ me }) => me.id ?? undefined);
  const organizationId = useSharedState(({ me }) =>
    "organizationId" in me ? (me.organizationId ?? undefined) : undefined,
  );
  const whose = isProApp ? { userId } : { organizationId };

  const ask = (name: Programme) => async () => {
    const out = Object.keys(programmes[name]) as ExperimentProperty[];
    const result = await dispatch(ExperimentActions.getMeExperiment(name, { ...whose, out }));
    // Any other result goes back to useAsk without an exposure being recorded.
    if (isAnswer(result)) {
      const { recordExperimentExposure } = isProApp ? workAnalytics : bookAnalytics;
      recordExperimentExposure(name, termsOf(name, getState().me.experiments));
    }
    return result;
  };
  // The key joins the programmes and the id, as in "P2CReferral P2PReferral 42". An id that is
  // still undefined joins as nothing, so the key changes once it is known.
  useAsk(asked.map(ask), [...asked, ...Object.values(whose)].join(" "));
}
