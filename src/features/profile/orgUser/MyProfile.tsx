/*
 * Shows the own profile of somebody who books, with one tab for their jobs and one for their
 * business. Name and photo come from the shared state and are there at once, while the headline
 * and the work history wait for `useOrgUser`. Both editors lead back to the same reload: the modal
 * calls it on closing, and the job editor receives it as a parameter.
 */
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import {
  processWorkHistory,
  type WorkHistoryGroup,
  workHistoryContainsIncompleteItem,
} from "#/domain/profile/workHistory";
import type { WorkHistoryItem } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { ProfileEditModal } from "#/shared/people/ProfileEditModal";
import { useExternalRoles } from "#/shared/workHistory/useExternalRoles";
import { WorkExperienceViewNetwork } from "#/shared/workHistory/WorkExperienceViewNetwork";
import { useBusinessState } from "#/state/hooks";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { ConnectionsStrip } from "../member/ConnectionsStrip";
import { ProfileAvatarNetwork } from "../member/ProfileAvatarNetwork";
import { ProfileTabs } from "../member/ProfileTabs";
import { ProfileBar } from "../own/ProfileBar";
import { useConnectionsPoll } from "../own/useConnectionsPoll";
import { BusinessMenu } from "./BusinessMenu";
import { useOrgUser } from "./useOrgUser";

const tabs = [
  { key: "profile", title: "PROFILE" },
  { key: "business", title: "BUSINESS" },
] as const;

/** The own profile of somebody who books, and the way to all that belongs to their business. */
export function MyProfile({ userId }: { userId: number }) {
  const { firstName, lastName, photoUrl, experiments } = useBusinessState(({ me }) => me);
  const { load, profile } = useOrgUser(userId);
  const [index, setIndex] = useState(0);
  const [isEditing, setIsEditing] = useState(false);
  useConnectionsPoll();
  useEffect(() => bookAnalytics.profileSceneDidLoad(), []);

  // The number is the position in `tabs`, so 0 is the profile and 1 the business. Changing their
  // order there would swap the two reports here.
  function select(tab: number) {
    if (tab === 0) bookAnalytics.profileSceneMeTabSelected();
    else bookAnalytics.profileSceneBusinessTabSelected();
    setIndex(tab);
  }

  function edit() {
    KelvoAnalytics.screen("profileEditModal");
    setIsEditing(true);
  }

  // Fills the first tab alone, so header and tabs stay usable while loading or after a failure.
  // The error is checked first, which lets a failed first load offer another try instead of a
  // spinner.
  function renderProfile() {
    if (load.error) return <TryAgain {...load} />;
    if (load.isFirst) return activityIndicator("large");
    return <Jobs workHistory={profile?.workHistory ?? []} reload={load.reload} />;
  }

  return (
    <View style={{ flex: 1 }}>
      {experiments.Connections?.connectionsEnabled ? <ProfileBar /> : null}
      <ScrollView>
        <ProfileAvatarNetwork
          member={{ id: userId, firstName, lastName, photoUrl, headline: profile?.headline }}
          onEdit={edit}
        />
        <ConnectionsStrip isMe invites userId={userId} firstName={firstName} />
        <ProfileTabs
          tabs={tabs}
          index={index}
          onIndexChange={select}
          renderTab={({ key }) => (key === "profile" ? renderProfile() : <BusinessMenu />)}
        />
      </ScrollView>
      <ProfileEditModal
        visible={isEditing}
        onRequestClose={() => {
          // Reloads on each closing, as nothing here tells whether something was saved.
          setIsEditing(false);
          // The headline has the title in it.
          load.reload();
        }}
      />
    </View>
  );
}

type JobsProps = { workHistory: readonly WorkHistoryItem[]; reload: () => Promise<unknown> };

/**
 * The groups serve just to find out whether an entry is incomplete. The list below gets the
 * ungrouped history.
 */
function Jobs({ workHistory, reload }: JobsProps) {
  const groups = processWorkHistory(workHistory, useExternalRoles());
  // Without a group the editor opens with no selected experience, which is how a job is added. The
  // button wraps the call in a function of its own, so that the press event isn't taken for a
  // group.
  const edit = (selectedExperience?: WorkHistoryGroup) =>
    navigate("WorkExperienceEdit", { selectedExperience, updateParentScene: reload });
  // The button for another job is left out as long as one of the groups is incomplete.
  return (
    <View>
      <WorkExperienceViewNetwork workHistory={workHistory} onEdit={edit} />
      {/* Those that lack their start come first. */}
      {workHistoryContainsIncompleteItem(groups) ? null : (
        <KelvoRoundRectButton
          text="ADD A JOB"
          onPress={() => edit()}
          style={{ marginVertical: 20 }}
        />
      )}
    </View>
  );
}
