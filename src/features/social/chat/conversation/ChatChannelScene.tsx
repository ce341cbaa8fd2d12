/*
 * Runs a conversation between the user and one partner: it finds the channel, shows the messages,
 * marks them as read and offers writing and reporting. useConversation resolves the route to a
 * channel and partner, and the store holds the messages that the list and the composer work with.
 * Beside that, the scene loads the profiles of both people and, for a business, the shifts it
 * shares with the partner. Channel and partner can both be unknown at first, so the effects and
 * handlers check for them.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { NAV_BAR_HEIGHT } from "#/domain/constants/sizes";
import { getUpcomingGigsOrShifts } from "#/domain/shifts/lists";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { isProApp } from "#/platform/build/client";
import { rowsOf } from "#/state/answers";
import { allOf, isSuccess, nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { shiftExpand } from "#/state/business/shifts/gigs";
import {
  useAppDispatch,
  useBusinessState,
  useIsImpersonation,
  useSharedState,
} from "#/state/hooks";
import { markRead, readOlderPage, unreachable } from "#/state/social/chat/conversation";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { tellFailure } from "#/ui/dialogs/notify";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAsk } from "#/ui/hooks/useAsk";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";
import { ChatAbuseReportIcon } from "#/ui/icons/marks";
import { ChatDisabled } from "../ChatDisabled";
import { useReceiverGigsOrShifts } from "../shifts/useReceiverGigsOrShifts";
import { useProfiles } from "../useProfiles";
import { ChatTitle } from "./ChatTitle";
import { MessageComposer } from "./MessageComposer";
import { MessageList } from "./MessageList";
import { ProfileDetailHeaderLarge } from "./ProfileDetailHeaderLarge";
import { ReportChat } from "./ReportChat";
import { useConversation } from "./useConversation";
import { useIsLookedAt } from "./useIsLookedAt";

/** What the user and one partner write to each other. */
export function ChatChannelScene() {
  const { goBack } = useScreen("ChatChannel");
  // The choice is made here, above ChatChannel, so that under impersonation none of its hooks run:
  // no conversation is loaded and no message is marked as read.
  return useIsImpersonation() ? <ChatDisabled onBack={goBack} /> : <ChatChannel />;
}

function ChatChannel() {
  const { goBack } = useScreen("ChatChannel");
  const dispatch = useAppDispatch();
  const { load, partnerId, channel, conversation, unread } = useConversation();
  // Counts the older pages that came since the screen was opened. ReportChat passes the number on
  // with the report.
  const [olderPages, setOlderPages] = useState(0);
  const [isReporting, setIsReporting] = useState(false);
  const myId = useSharedState(({ me }) => String(me.id));
  useUnrecorded();
  // Until the partner is known the list stays empty, so that no profile is asked for under an
  // empty id.
  useProfiles(partnerId ? [partnerId, myId] : []);
  useSharedWork(partnerId);

  // The rows run from newest to oldest, so the first one carries the index up to which the channel
  // can be marked as read.
  const newest = conversation?.rows[0]?.index;
  const isLookedAt = useIsLookedAt();
  useEffect(() => {
    // An index of 0 belongs to a real message, hence the comparison with undefined. With 2 unread
    // and a newest index of 14, the channel is marked up to 14; if message 15 comes while the user
    // looks on, the effect runs again with 15. While the screen is covered or the app is in the
    // background nothing is marked, and coming back triggers it.
    if (!isLookedAt || !channel || newest === undefined || unread === 0) return;
    // If it fails, the next answer about the channel asks for it again.
    dispatch(markRead(channel, newest)).catch(console.error);
  }, [dispatch, isLookedAt, channel, newest, unread]);

  // Users are keyed by text here, but the profile screen gets a number.
  const openProfile = () => navigate("KelvoProfile", { userId: Number(partnerId) });

  async function loadOlder() {
    // With nothing older to read the promise resolves at once, so the pull to refresh that waits
    // for it can end.
    if (!channel || !conversation?.hasOlder) return;
    try {
      await dispatch(readOlderPage(channel));
      // Counted only after the page has come, so a failed read doesn't raise the number.
      setOlderPages((count) => count + 1);
    } catch {
      // The failure is told and ends here; the list gets a promise that resolves either way.
      tellFailure(unreachable());
    }
  }

  return (
    <View style={styles.scene}>
      <PresentedNavigationBar
        showBack
        onPressLeft={goBack}
        customView={<ChatTitle partnerId={partnerId} onPress={openProfile} />}
        rightView={
          conversation && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={strings.report}
              onPress={() => setIsReporting(true)}
              style={styles.report}
            >
              <ChatAbuseReportIcon />
            </Pressable>
          )
        }
      />
      {channel && conversation ? (
        <>
          <MessageList
            rows={conversation.rows}
            header={<ProfileDetailHeaderLarge partnerId={partnerId} onPress={openProfile} />}
            loadOlder={loadOlder}
          />
          <MessageComposer channelSid={channel.sid} receiverId={partnerId} />
        </>
      ) : load.error && !load.isLoading ? (
        <TryAgain {...load} />
      ) : (
        activityIndicator("large")
      )}
      {isReporting && channel ? (
        <ReportChat
          channelSid={channel.sid}
          receiverId={partnerId}
          olderPages={olderPages}
          onClose={() => setIsReporting(false)}
        />
      ) : null}
    </View>
  );
}

/** A business holds only the shifts that its calendar has shown. */
function useSharedWork(partnerId: string) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId);
  // The shifts with this partner that the store already holds and that are still to come. They are
  // compared below with what the server answers.
  const known = getUpcomingGigsOrShifts(useReceiverGigsOrShifts(partnerId));
  async function find() {
    // Only a business asks, and only once both ids are known. Otherwise the query would go out
    // with an empty user or organization.
    if (isProApp || !organizationId || !partnerId) return nothingToAsk;
    const query = {
      acceptedShiftOfferUserId: partnerId,
      expand: shiftExpand,
      // One page comes, and what lies ahead belongs on it.
      order: "DESC",
      field: "starts_at",
    };
    const found = await dispatch(BusinessActions.findGigs(organizationId, query));
    if (!isSuccess(found)) return found;
    // What the Pro has given back is missing there, and only its own answer takes it from them.
    const came = new Set(rowsOf(found.response).map(({ id }) => id));
    // If the store knows the shifts 7 and 9 and the answer holds only 9, then 7 is read on its own
    // and its entry brought up to date. If none is missing, no further request is made.
    const missing = known.filter(({ id }) => !came.has(id));
    const read = missing.map(({ id }) => dispatch(BusinessActions.getGig(organizationId, id)));
    // The single reads run side by side and are folded into one result for useAsk.
    return allOf(await Promise.all(read));
  }
  useAsk([find], partnerId);
}

const styles = StyleSheet.create({
  scene: { flex: 1, backgroundColor: colors.white },
  report: {
    height: NAV_BAR_HEIGHT,
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
  },
});
