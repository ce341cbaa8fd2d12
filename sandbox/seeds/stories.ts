/** Each story is a file here, and a line in this list. */

export { account } from "./account";
export { activation } from "./activation";
export { applications } from "./applications";
export { booking } from "./booking";
export { calendar } from "./calendar";
export { chats } from "./chats";
export { community } from "./community";
export { crowd } from "./crowd";
export { feed } from "./feed";
export { filters } from "./filters";
export { gigs } from "./gigs";
export { hiring } from "./hiring";
export { members } from "./members";
export { network } from "./network";
export { onboarding } from "./onboarding";
export { payments } from "./payments";
export { profile } from "./profile";
