/** The last segment of an in-app link says what it opens. */
export const IMPERSONATION_SCENE_KEY = "impersonate";
export const CONNECTIONS_PENDING_INVITES_SCENE_KEY = "connections";
export const HIRING_SCENE_KEY = "hiring";
export const REFERRAL_SCENE_KEY = "invite";
export const FEED_SCENE_KEY = "feed";
export const GROUPS_SCENE_KEY = "groups";
export const POSITION_DETAILS_SCENE_KEY = "position_details";
export const FEED_DETAIL_SCENE_KEY = "group";
export const FEED_POST_DETAIL_SCENE_KEY = "post";
export const ADD_WORK_HISTORY_SCENE_KEY = "add_work_history";

/** What a screen does first when a link opened it. */
export const DEEP_LINK_ACTIONS = { ADD_EXPERIENCE: "ADD_EXPERIENCE" } as const;
