/*
 * Opens the abuse sheet for a conversation and sends the report with the chosen reason and the
 * stored messages. The reasons are loaded into the store through the sheet and read from there,
 * while messages and profiles are collected only when the user submits.
 */
import { useStore } from "react-redux";
import { formatChatAbuseReportData } from "#/domain/chat/messages";
import type { ChatAbuseType } from "#/domain/records/chat";
import { AbuseReportSheet } from "#/shared/abuse/AbuseReportSheet";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ChatActions } from "#/state/social/chat/actions";
import type { ChatState } from "#/state/social/chat/state";
import type { UserState } from "#/state/social/profiles";

type Props = {
  channelSid: string;
  receiverId: string;
  /** How many older pages the user has read. */
  olderPages: number;
  onClose: () => void;
};

/**
 * Compared with the value of a reason, not its code: the reason that has this value asks the user
 * for a text.
 */
const NEEDS_TEXT = 400;

/** Reports the partner, with what was written last. */
export function ReportChat({ channelSid, receiverId, olderPages, onClose }: Props) {
  const dispatch = useAppDispatch();
  // The store itself is taken instead of a selector, so the report holds the messages as they are
  // when it is sent, and new ones don't redraw the sheet meanwhile.
  const { getState } = useStore<{ chat: ChatState; user: UserState }>();
  const reasons = useSharedState(({ chat }) => chat.abuseTypes);

  // A given text turns the reason into the one with the code CUSTOM, if the list has it; otherwise
  // the picked reason stays. Without a text the picked reason is always sent.
  function report(reason: ChatAbuseType, text?: string) {
    const { chat, user } = getState();
    const rows = chat.storedMessages[channelSid]?.rows ?? [];
    return dispatch(
      ChatActions.reportChatAbuse({
        ...formatChatAbuseReportData(rows, channelSid, receiverId, user.users, olderPages),
        chatAbuseType: (text !== undefined && reasons.find(isCustom)) || reason,
        customReportString: text,
      }),
    );
  }

  return (
    <AbuseReportSheet
      reasons={reasons}
      loadReasons={() => dispatch(ChatActions.getChatAbuseTypes())}
      needsText={({ value }) => value === NEEDS_TEXT}
      report={report}
      onClose={onClose}
    />
  );
}

const isCustom = ({ code }: ChatAbuseType) => code === "CUSTOM";
