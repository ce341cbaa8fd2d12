/*
 * Shows the full profile of one member, from the picture down to the experience. A single hook
 * supplies the profile, its load state and the connection, and the sections below get their parts
 * of the result. The scene adds the analytics: a view for each member shown, and a sent request if
 * it came from a scene that is listed here.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getFullName } from "#/domain/getFullName";
import { useScreen } from "#/navigation/useScreen";
import { WorkExperienceViewNetwork } from "#/shared/workHistory/WorkExperienceViewNetwork";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { MemberProfileSkillsView } from "../skills/MemberProfileSkillsView";
import { ConnectionsStrip } from "./ConnectionsStrip";
import { KelvoExperience } from "./KelvoExperience";
import { ProfileAvatarNetwork } from "./ProfileAvatarNetwork";
import { ProMetadata } from "./ProMetadata";
import { type MemberProfile, useMember } from "./useMember";

/**
 * Kept outside the component, so that each render hands useMember the same object.
 */
const everything = {
  includesWorkHistory: true,
  includesApprovedRoles: true,
  includesKelvoExperience: true,
  includesUserSkills: true,
};

/** Where a request to connect can come from. Others aren't reported. */
const contexts: Record<string, "Other Connections" | "Search"> = {
  ConnectionList: "Other Connections",
  Search: "Search",
};

/** What a member shows of themselves to the others. */
export function KelvoProfileScene() {
  const { params, goBack } = useScreen("KelvoProfile");
  const { fromScene = "", isProFavorited, isProReturning } = params;
  // The sections and the analytics work with a number, so a text such as "42" becomes 42 here,
  // once for all of them.
  const userId = Number(params.userId);
  // The callback looks up where the user came from. "Search" is reported as such, while an absent
  // scene becomes "", finds no context and reports nothing.
  const { isMe, load, profile, connection } = useMember(userId, everything, (isFromChat) => {
    const context = contexts[fromScene];
    const { connectionRequestSent } = connectionsAnalytics.analyticsTrack;
    if (context) connectionRequestSent(userId, context, isFromChat);
  });
  useEffect(() => KelvoAnalytics.screen("kelvoProfileScene", { profileUserId: userId }), [userId]);

  // A function, so that it runs only with a profile that is known to exist.
  const renderPage = (member: MemberProfile) => (
    <ScrollView>
      <ProfileAvatarNetwork member={member} connection={connection}>
        <ProMetadata isProFavorited={isProFavorited} isProReturning={isProReturning} />
      </ProfileAvatarNetwork>
      <ConnectionsStrip userId={userId} firstName={member.firstName} isMe={isMe} />
      <MemberProfileSkillsView isMe={isMe} userSkills={member.userSkills} />
      <WorkExperienceViewNetwork workHistory={member.workHistory ?? []} />
      <KelvoExperience profile={member} />
    </ScrollView>
  );

  const name = getFullName(profile);
  // The bar stands outside the conditions, so going back works in each state. A later reload keeps
  // the page in view, but an error replaces it even when a profile is at hand.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={name} showBack onPressLeft={goBack} />
      {load.isFirst ? activityIndicator("large") : null}
      {load.error ? <TryAgain {...load} /> : null}
      {profile && !load.isFirst && !load.error ? renderPage(profile) : null}
    </View>
  );
}
