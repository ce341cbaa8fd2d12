/*
 * Shows the user's invite link and three ways to pass it on: copy it, share it, or text it to
 * contacts. `useReferralLink` makes the link, and its state decides what the box shows and whether
 * the buttons work. Sharing and inviting use the same message, while a copy takes the bare link.
 * The parent gets the message through `inviteFriend` and takes the invitation from there.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { colors } from "#/domain/constants/colors";
import { copyText } from "#/platform/device/clipboard";
import { shareText } from "#/platform/links/share";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { strings } from "#/strings/tableB";
import { ButtonNarrow } from "#/ui/buttons/ButtonNarrow";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { activityIndicator } from "#/ui/display/indicators";
import { CommonToast } from "#/ui/notices/CommonToast";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";
import { InvitePicture } from "./InvitePicture";
import { useReferralLink } from "./useReferralLink";

type Inviter = { id: number; referralCode?: string | null; photoUrl?: string | null };

type Props = { me: Inviter; inviteFriend: (message: string) => void };

const { analyticsScreen, analyticsTrack } = connectionsAnalytics;

/** The user's invite link, and the ways to bring it to friends. */
export function InvitesScene({ me, inviteFriend }: Props) {
  const { url, isMaking, make } = useReferralLink(me.referralCode);
  const [isCopied, setIsCopied] = useState(false);
  // Holds the word "null" until there is a link, which is why both buttons that use it are
  // disabled without one.
  const message = `${strings.corvane_invitation_description}:\n ${url}`;
  useEffect(() => analyticsScreen.invitesScene(me.id), [me.id]);

  async function copy() {
    // No link or a failed copy ends here, so neither the toast nor the event claims a copy that
    // wasn't made.
    if (!url || !(await copyText(url))) return;
    setIsCopied(true);
    analyticsTrack.invitationShareButtonClicked(me.id);
  }

  function share() {
    // Not awaited: the event counts the press, whatever comes of the sharing, and a failure goes
    // to the console.
    shareText(message).catch(console.error);
    analyticsTrack.invitationShareButtonClicked(me.id);
  }

  function invite() {
    inviteFriend(message);
    analyticsTrack.inviteFriendsButtonClicked(me.id);
  }

  // A link wins over the other states. Without one there is a spinner while it is being made, and
  // otherwise a button that calls `make` again, for instance after a failure.
  function renderLink() {
    if (url) {
      // The leading scheme is cut from the text shown, while `copy` still takes the whole link.
      return (
        <Pressable accessibilityRole="button" onPress={copy} style={styles.link}>
          <BodyText2 dark numberOfLines={1}>
            {url.replace(/^\w+:\/\//, "")}
          </BodyText2>
        </Pressable>
      );
    }
    if (isMaking) return activityIndicator("small");
    return (
      <Pressable accessibilityRole="button" onPress={make} style={styles.link}>
        <Caption>{strings.try_again}</Caption>
      </Pressable>
    );
  }

  return (
    <View>
      {isCopied ? (
        <View style={styles.toast}>
          <CommonToast check title={strings.copied} onClose={() => setIsCopied(false)} />
        </View>
      ) : null}
      <InvitePicture />
      <View style={styles.texts}>
        <Caption color={colors.chalkboard}>{strings.invite_friends}</Caption>
        <BodyText1>{strings.bring_your_community_together}</BodyText1>
        <Caption color={colors.chalkboard} style={{ marginTop: 16 }}>
          {strings.your_invite_link}
        </Caption>
        <View style={styles.row}>
          <View style={styles.box}>
            <AvatarPhoto photoUrl={me.photoUrl} size={30} />
            {renderLink()}
          </View>
          <ButtonNarrow
            type="outlined-gray"
            title={strings.share}
            isDisabled={!url}
            onPress={share}
            style={!url && { opacity: 0.4 }}
          />
        </View>
        <KelvoButton type="primaryRounded" isDisabled={!url} onPress={invite} style={styles.invite}>
          {strings.invite_friends}
        </KelvoButton>
      </View>
    </View>
  );
}

/**
 * The toast is positioned absolutely, so it lies over the picture and doesn't push the page down.
 */
const styles = StyleSheet.create({
  toast: { position: "absolute", zIndex: 1, top: 0, left: 0, right: 0 },
  texts: { gap: 8, padding: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 35 },
  box: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gainsboro,
  },
  link: { flex: 1, minHeight: 38, justifyContent: "center" },
  invite: { marginTop: 16, minHeight: 48 },
});
