/** The rows of a conversation. */
export const MESSAGE_TYPE_TEXT = "TEXT";
export const MESSAGE_TYPE_DATE = "DATE";

/** How many messages are fetched at once. */
export const twilioPageSize = 10;
