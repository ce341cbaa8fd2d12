/*
 * Shows a colleague's profile with two tabs, their work history and their account. The two draw on
 * different sources: `useOrgUser` loads the profile and the connection, while the account reads
 * email, phone and locations from the business's shared state. Nothing below the bar but a spinner
 * or another try appears until the profile is there.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { formatNational } from "#/domain/phone/phone";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { AssignedLocations } from "#/shared/places/AssignedLocations";
import { WorkExperienceViewNetwork } from "#/shared/workHistory/WorkExperienceViewNetwork";
import { useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { DetailSection } from "#/ui/lists/DetailSection";
import { ConnectionsStrip } from "../member/ConnectionsStrip";
import { ProfileAvatarNetwork } from "../member/ProfileAvatarNetwork";
import { ProfileTabs } from "../member/ProfileTabs";
import { useOrgUser } from "./useOrgUser";

/**
 * The position here is the `index` of the scene, the key picks what a tab renders.
 */
const tabs = [
  { key: "profile", title: "PROFILE" },
  { key: "account", title: "ACCOUNT" },
] as const;

/** A colleague of the business, with the locations that they look after. */
export function TeammateProfile({ userId }: { userId: number }) {
  const { goBack } = useScreen("Teammate");
  const { load, profile, connection } = useOrgUser(userId);
  const [index, setIndex] = useState(0);
  // Depends on the id, so that a scene which is given another colleague reports a new view, while
  // a change of tab reports none.
  useEffect(() => {
    const about = { profileUserId: userId, profileType: "orgTeammate" };
    KelvoAnalytics.screen("orgUserProfileScene", about);
  }, [userId]);
  // All three conditions are needed: the profile is null before it first arrives, and after a
  // failed reload an earlier one is still in the state.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="TEAMMATE INFO" showBack onPressLeft={goBack} />
      {load.isFirst ? activityIndicator("large") : null}
      {load.error ? <TryAgain {...load} /> : null}
      {profile && !load.isFirst && !load.error ? (
        <ScrollView>
          <ProfileAvatarNetwork member={profile} connection={connection} />
          <ConnectionsStrip invites userId={userId} firstName={profile.firstName} isMe={false} />
          <ProfileTabs
            tabs={tabs}
            index={index}
            onIndexChange={setIndex}
            renderTab={({ key }) =>
              key === "profile" ? (
                <WorkExperienceViewNetwork workHistory={profile.workHistory ?? []} />
              ) : (
                <Account userId={userId} />
              )
            }
          />
        </ScrollView>
      ) : null}
    </View>
  );
}

function Account({ userId }: { userId: number }) {
  // Undefined when the colleague isn't among the loaded users. The email is then missing, the
  // phone is formatted from an empty text and the list of locations is empty.
  const user = useBusinessState(({ orgUsers }) => orgUsers.find(({ id }) => id === userId));
  const locations = useBusinessState(({ locationEntities }) => locationEntities.locations);
  // These ids go on to the selection in full, whereas the list shows just the locations that are
  // loaded. With ids 4 and 9 and only 4 in `locations`, one location is listed and both count as
  // assigned in the selection.
  const assignedLocationIds = (user?.locationContacts ?? []).map(({ locationId }) => locationId);
  return (
    <View style={styles.account}>
      <DetailSection title="EMAIL" text={user?.email} />
      <DetailSection title="PHONE" text={formatNational(user?.phone ?? "")} />
      <AssignedLocations
        title="ASSIGNED LOCATIONS"
        locations={assignedLocationIds.flatMap((id) => locations[id] ?? [])}
        onAdd={() => navigate("SelectLocations", { assignedLocationIds, userId })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ account: { backgroundColor: colors.white } });
