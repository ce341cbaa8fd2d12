import type { FeedUser } from "#/domain/records/feed";
import type { User } from "#/domain/records/user";

/** Only Pros have the feed. */
export type MemberState = {
  me: { id?: number | null };
  entities: { user?: Record<string, User> | null };
};

/** The signed-in member, as the service names them to others. */
export function ownFeedUser({ me, entities }: MemberState): FeedUser {
  const id = String(me.id ?? "");
  const { firstName, lastName, photoUrl, headline } = entities.user?.[id] ?? {};
  const [title, ...business] = (headline ?? "").split(" at ");
  const headlineParts = [{ title, businessName: business.join(" at ") }];
  return { id, data: { firstName, lastName, photoUrl, headlineParts } };
}
