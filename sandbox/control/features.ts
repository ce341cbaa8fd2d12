/** Each feature of the control page is a file in `features/`, and a line in this list. */

export { account } from "./features/account";
export { booking } from "./features/booking";
export { calendar } from "./features/calendar";
export { chats } from "./features/chats";
export { feed } from "./features/feed";
export { gigs } from "./features/gigs";
export { hiring } from "./features/hiring";
export { network } from "./features/network";
export { onboarding } from "./features/onboarding";
export { payments } from "./features/payments";
export { profile } from "./features/profile";
