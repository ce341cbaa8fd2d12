import { chat, chatShared } from "./chat/reducers";
import { connections } from "./connections/reducer";
import { feed } from "./feed/feed";
import { user } from "./profiles";

/** What both apps know of the other members. */
export const socialSlices = { chat, chatShared, connections, feed, user };
