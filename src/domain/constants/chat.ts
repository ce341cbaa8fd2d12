/** The rows of a conversation. */
export const MESSAGE_TYPE_TEXT = "TEXT";
export const MESSAGE_TYPE_DATE = "DATE";

export const ANDROID_LOCAL_NOTIFICATION_CHANNEL_ID = "10";
