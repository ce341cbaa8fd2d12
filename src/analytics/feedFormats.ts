import { CONTENT_STUB_LENGTH } from "#/domain/constants/feed";
import { utc } from "#/domain/feed/timeAgo";
import type { FeedPost } from "#/domain/records/feed";
import { formatDate } from "#/domain/time/format";

/** The reports about comments leave out the zone. */
type Options = { withZone?: boolean };

const write = (time: string | Date, { withZone = true }: Options = {}) =>
  formatDate(time, "America/Los_Angeles", {
    format: withZone ? "YYYY-MM-DD-HH:mm:ss z" : "YYYY-MM-DD-HH:mm:ss",
  });

export const receivedAt = (options?: Options) => write(new Date(), options);

/** What reports join on: who posted it and when, and how it begins. */
export function postSerializedKey(
  { actor, time, object }: FeedPost,
  text = object.data?.text,
  options?: Options,
) {
  const stub = (text ?? "").slice(0, CONTENT_STUB_LENGTH);
  return `${actor.id}-${write(utc(time), options)}-${stub}`;
}
