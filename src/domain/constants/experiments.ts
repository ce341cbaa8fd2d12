/**
 * What the experiments service is asked for: an experiment by name, and properties of its answer.
 */

export const EXPERIMENT_IDS = {
  P2C_REFERRAL: "P2CReferral",
  C2C_REFERRAL: "C2CReferral",
  P2P_REFERRAL: "P2PReferral",
  SUGGESTED_GIGS: "SuggestedGigs",
  PRO_CHAT: "ProChat",
  CUSTOMER_CHAT: "CustomerChat",
  CONNECTIONS: "Connections",
  PRO_DEFAULT_TAB: "ProDefaultTab",
  PRO_SHIFT_CODE: "ProShiftCode",
  PRO_EXCLUSIVITY: "ProExclusivity",
  CHAT_SEARCH: "ChatSearch",
  MULTIDAY_SHIFTS: "MultidayShifts",
  CORVANE_SIGN_UP: "CorvaneSignUp",
  FEED: "Feed",
  FEED_PUBLIC_GROUP: "FeedPublicGroup",
  FEED_UGC: "FeedUGC",
  FEED_RANKING_NAME: "FeedRankingName",
  PHONE_VERIFICATION: "PhoneVerification",
  HOME_TAB_NAV_BAR: "HomeTabNavBar",
  FEED_MENTIONS: "FeedMentions",
  FEED_MENTIONS_PARSING: "FeedMentionsParsing",
  PHONE_VERIFICATION_LOGGED_IN: "PhoneVerificationLoggedIn",
  NETWORK_TAB: "NetworkTab",
} as const;

/**
 * Names of properties in an answer, not of experiments. The P2C and C2C referrals share three of
 * them, such as "customerReferralRewardType", so a property name alone doesn't tell which
 * experiment it came from; the key only says so to the reader. `as const` keeps each text as its
 * own type, without which `ExperimentProperty` would be any string.
 */
export const EXPERIMENT_OUT_IDS = {
  P2C_REFERRAL_REWARD_TYPE: "customerReferralRewardType",
  P2C_REFERRAL_REWARD_VALUE: "customerReferralRewardValue",
  P2C_REFERRER_REWARD_VALUE: "customerReferrerRewardValue",
  C2C_REFERRAL_REWARD_TYPE: "customerReferralRewardType",
  C2C_REFERRAL_REWARD_VALUE: "customerReferralRewardValue",
  C2C_REFERRER_REWARD_TYPE: "customerReferrerRewardType",
  C2C_REFERRER_REWARD_VALUE: "customerReferrerRewardValue",
  P2P_REFER_WITH_CLIENT_SMS: "referWithClientSMS",
  P2P_INVITE_PRO_LINK: "inviteProsLink",
  SUGGESTED_GIGS_ENABLED: "suggestedGigsEnabled",
  CHAT_INITIATION_ENABLED: "chatInitiationEnabled",
  CONNECTIONS_ENABLED: "connectionsEnabled",
  PRO_DEFAULT_TAB: "defaultTab",
  PRO_SHIFT_CODE_ENABLED: "proShiftCodeEnabled",
  PRO_EXCLUSIVITY_ENABLED: "proExclusivityEnabled",
  CHAT_SEARCH_ENABLED: "chatSearchEnabled",
  MULTIDAY_SHIFTS_ENABLED: "multidayShiftsEnabled",
  CORVANE_SIGN_UP_ENABLED: "corvaneSignUpEnabled",
  FEED_ENABLED: "feedEnabled",
  FEED_PUBLIC_GROUP_ENABLED: "feedPublicGroupEnabled",
  FEED_UGC_ENABLED: "feedUGCEnabled",
  FEED_RANKING_NAME: "feedRankingName",
  PHONE_VERIFICATION_ENABLED: "phoneVerificationEnabled",
  HOME_TAB_NAV_BAR_ENABLED: "homeTabNavBarEnabled",
  FEED_MENTIONS_ENABLED: "feedMentionsEnabled",
  FEED_MENTIONS_PARSING_ENABLED: "feedMentionsParsingEnabled",
  PHONE_VERIFICATION_LOGGED_IN_ENABLED: "phoneVerificationLoggedInEnabled",
  NETWORK_TAB_ENABLED: "networkTabEnabled",
} as const;

/**
 * The union of the values, such as "P2CReferral", and not of the keys, such as "P2C_REFERRAL". A
 * new entry above joins it without a change here.
 */
export type ExperimentName = (typeof EXPERIMENT_IDS)[keyof typeof EXPERIMENT_IDS];
/**
 * Texts that stand under two keys count once in this union. It isn't tied to `ExperimentName`: by
 * these types alone "feedEnabled" is as valid beside "ProChat" as beside "Feed", so whoever asks
 * has to pair the two correctly.
 */
export type ExperimentProperty = (typeof EXPERIMENT_OUT_IDS)[keyof typeof EXPERIMENT_OUT_IDS];
