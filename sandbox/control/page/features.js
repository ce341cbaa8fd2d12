/** Each feature has a tab of its own: a file in `features/`, and a line in this list. */

export { gigs as Gigs } from "./features/gigs.js";
export { hiring as Jobs } from "./features/hiring.js";
export { network as Network } from "./features/network.js";
export { onboarding as Applications } from "./features/onboarding.js";
export { payments as Pay } from "./features/payments.js";
