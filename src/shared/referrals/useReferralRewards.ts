import { useEffect } from "react";
import { workAnalytics } from "#/analytics/workAnalytics";
import { EXPERIMENT_IDS, EXPERIMENT_OUT_IDS } from "#/domain/constants/experiments";
import { REFERRAL_REWARD } from "#/domain/constants/referrals";
import { ExperimentActions, type ExperimentResult } from "#/state/experiments";
import { useAppDispatch, useWorkerState } from "#/state/hooks";

const {
  P2C_REFERRAL_REWARD_TYPE: TYPE,
  P2C_REFERRAL_REWARD_VALUE: REFERRAL,
  P2C_REFERRER_REWARD_VALUE: REFERRER,
} = EXPERIMENT_OUT_IDS;

const { P2C_CREDIT_REWARD, P2C_DEFAULT_REFERRAL_REWARD_VALUE, P2C_DEFAULT_REFERRER_REWARD_VALUE } =
  REFERRAL_REWARD;

const rewardsIn = (answer: ExperimentResult = {}) => ({
  P2CReferralRewardType: String(answer[TYPE] ?? P2C_CREDIT_REWARD),
  P2CReferralRewardValue: Number(answer[REFERRAL] ?? P2C_DEFAULT_REFERRAL_REWARD_VALUE),
  P2CReferrerRewardValue: Number(answer[REFERRER] ?? P2C_DEFAULT_REFERRER_REWARD_VALUE),
});

/** What a worker and a restaurant get when the restaurant signs up with the worker's code. */
export const useReferralRewards = () =>
  rewardsIn(useWorkerState(({ me }) => me.experiments.P2CReferral));

/** Asks for them when the screen opens, and reports what the worker is offered. */
export function useAskReferralRewards() {
  const dispatch = useAppDispatch();
  const userId = useWorkerState(({ me }) => me.id ?? undefined);
  useEffect(() => {
    const out = [TYPE, REFERRAL, REFERRER];
    const ask = ExperimentActions.getMeExperiment(EXPERIMENT_IDS.P2C_REFERRAL, { userId, out });
    dispatch(ask).then((result) => {
      const rewards = rewardsIn("response" in result ? result.response : undefined);
      workAnalytics.recordExperimentExposure(EXPERIMENT_IDS.P2C_REFERRAL, {
        [TYPE]: rewards.P2CReferralRewardType,
        [REFERRAL]: rewards.P2CReferralRewardValue,
        [REFERRER]: rewards.P2CReferrerRewardValue,
      });
    });
  }, [dispatch, userId]);
}
