import { useState } from "react";
import type { Member } from "#/domain/records/network";
import { allOf, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { UserActions } from "#/state/social/profiles";
import { useAsk } from "#/ui/hooks/useAsk";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { useConnection } from "./useConnection";

/** A member, as everybody can read of them. */
export type MemberProfile = Member & {
  approvedRoles?: number[] | null;
  /** Some answers have the numbers of favourites only in here. */
  user?: Pick<Member, "kelvoExperience"> | null;
};

/** In both apps. */
export const useMyId = () => useSharedState(({ me }) => me.id);

/** Who a member is, whom they know, and how the user stands to them. */
export function useMember(
  userId: number,
  parts: Parameters<typeof UserActions.getUserProfile>[1],
  onConnect: (isFromChat: boolean) => void,
) {
  const dispatch = useAppDispatch();
  const isMe = useMyId() === userId;
  const connection = useConnection(userId, onConnect);
  const [profile, setProfile] = useState<MemberProfile | null>(null);

  const load = useFreshRecord(async () => {
    const [answer, status] = await Promise.all([
      dispatch(UserActions.getUserProfile(userId, parts)),
      isMe ? nothingToAsk : connection.load(),
    ]);
    if (isSuccess(answer)) setProfile(answer.response.user);
    return allOf([answer, status]);
  }, userId);
  useAsk(
    isMe
      ? [() => dispatch(ConnectionsActions.getMyConnections())]
      : [() => dispatch(ConnectionsActions.getUserConnections(userId)), connection.checkChat],
    userId,
  );

  return { isMe, load, profile, connection: isMe ? undefined : connection };
}
