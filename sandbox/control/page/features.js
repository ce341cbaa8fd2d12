/** Each feature has a tab of its own: a file in `features/`, and a line in this list. */

export { chats as Chats } from "./features/chats.js";
export { feed as Feed } from "./features/feed.js";
export { gigs as Gigs } from "./features/gigs.js";
export { hiring as Jobs } from "./features/hiring.js";
export { network as Network } from "./features/network.js";
export { onboarding as Applications } from "./features/onboarding.js";
export { payments as Pay } from "./features/payments.js";
