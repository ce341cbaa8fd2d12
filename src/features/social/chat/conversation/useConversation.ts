import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getReceiverId } from "#/domain/chat/channels";
import { useScreen } from "#/navigation/useScreen";
import {
  type ApiFailureAction,
  type ApiResult,
  isAnswer,
  isSuccess,
  nothingToAsk,
  refusal,
} from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ChatActions } from "#/state/social/chat/actions";
import {
  findChannel,
  heldChannel,
  readConversation,
  unreachable,
} from "#/state/social/chat/conversation";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import { useLoad } from "#/ui/hooks/useLoad";

/** The conversation that this screen was opened for, by whichever of its names. */
export function useConversation() {
  const { params, setParams, goBack } = useScreen("ChatChannel");
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const isOpen = useIsOpen();
  const myId = useSharedState(({ me }) => String(me.id));
  const sid = params.channelSid ?? params.channel?.channelSid;
  const partnerId = String(params.receiverUserId ?? params.channel?.receiverId ?? "");

  const load = useLoad(async (): Promise<ApiResult> => {
    function refuse(answer: ApiFailureAction) {
      const close = { negativeText: "OK", onPressNegative: goBack };
      if (isAnswer(answer) && isOpen.current) dialog.show({ title: answer.error, ...close });
      return answer;
    }
    let found = sid;
    if (!found) {
      const answer = await dispatch(ChatActions.getChannelSid(partnerId));
      if (!isSuccess(answer)) return refuse(answer);
      found = answer.response.channelSid ?? "";
    }
    const channel = await dispatch(findChannel(found));
    if (channel === undefined) return unreachable();
    // A notification can be one for somebody who was signed in on this phone before.
    if (!channel) return refuse(refusal(strings.no_such_conversation));
    const receiverId = getReceiverId(channel, myId);
    // So the next way into this chat leads here, whatever it knows of it.
    if (isOpen.current) setParams({ channelSid: found, receiverUserId: receiverId });
    const unread = await dispatch(readConversation(channel)).catch(() => undefined);
    if (unread === undefined) return unreachable();
    KelvoAnalytics.screen("chatChannelScene", {
      channelSid: found,
      receiverId,
      unconsumedMessageCount: unread,
    });
    return nothingToAsk;
  });

  const channel = useSharedState(({ chat }) => heldChannel(chat, sid));
  return {
    load,
    // The channel can be here before this screen has heard of it.
    partnerId: partnerId || (channel ? getReceiverId(channel, myId) : ""),
    /** Absent until it was found. With a new client of the chat it is another one. */
    channel,
    conversation: useSharedState(({ chat }) => channel && chat.storedMessages[channel.sid]),
    unread: useSharedState(({ chat }) => chat.channels[sid ?? ""]?.unconsumedMessageCount ?? 0),
  };
}
