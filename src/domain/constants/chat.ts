/** How many messages are fetched at once. */
export const twilioPageSize = 10;
