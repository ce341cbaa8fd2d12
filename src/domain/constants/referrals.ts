/**
 * What the referral programmes pay, in whole dollars, while no experiment says otherwise. P2C: a
 * Pro refers a business. C2C: a business refers a business.
 */
export const REFERRAL_REWARD = {
  P2C_CREDIT_REWARD: "free_gig",
  P2C_DEFAULT_REFERRAL_REWARD_VALUE: 50,
  P2C_DEFAULT_REFERRER_REWARD_VALUE: 100,
  C2C_CREDIT_REWARD: "kelvo_credit",
  C2C_DEFAULT_REFERRAL_REWARD_VALUE: 50,
  C2C_DEFAULT_REFERRER_REWARD_VALUE: 100,
} as const;

/** Who was invited, as the share and invite events are to say it. None does yet. */
export const LOGS = { TO_PRO: "to pro", TO_CUSTOMER: "to customer" } as const;
