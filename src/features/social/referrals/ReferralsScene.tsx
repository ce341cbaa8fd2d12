/*
 * Lays out the referrals screen and opens the modal for texting friends. The build decides which
 * analytics and which kinds of reward apply. `InvitesScene` hands its message up through
 * `setMessage`, and that one value both opens the modal and fills it.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useScreen } from "#/navigation/useScreen";
import { isProApp } from "#/platform/build/client";
import { useAskReferralRewards } from "#/shared/referrals/useReferralRewards";
import { useSharedState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { InviteFriendModal } from "./InviteFriendModal";
import { InvitesScene } from "./InvitesScene";

const { referralsSceneDidLoad } = isProApp ? workAnalytics : bookAnalytics;

/** Brings friends to Kelvo. */
export function ReferralsScene() {
  const { goBack } = useScreen("Referrals");
  // The two shapes of state are told apart by `entities`: one yields the user through `ownUser`,
  // the other keeps it under `me`. A spinner stands in until there is a user.
  const me = useSharedState((state) => ("entities" in state ? ownUser(state) : state.me.user));
  // Null means closed. Closing takes the modal out of the tree, so it starts with nobody chosen
  // next time.
  const [message, setMessage] = useState<string | null>(null);
  useAskReferralRewards(
    ...(isProApp ? (["P2CReferral", "P2PReferral"] as const) : (["C2CReferral"] as const)),
  );
  useOnFocus(referralsSceneDidLoad);

  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      <PresentedNavigationBar showBack onPressLeft={goBack} style={{ borderBottomWidth: 0 }} />
      {me ? (
        <ScrollView showsVerticalScrollIndicator={false}>
          <InvitesScene me={me} inviteFriend={setMessage} />
        </ScrollView>
      ) : (
        activityIndicator("large")
      )}
      {message ? (
        <InviteFriendModal message={message} onRequestClose={() => setMessage(null)} />
      ) : null}
    </View>
  );
}
