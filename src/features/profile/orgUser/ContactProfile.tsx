/*
 * Shows a Pro the profile of somebody who books: picture, connections and work history.
 * `useOrgUser` supplies the record and the connection, and the page waits until the first load is
 * over without an error. When a gig is passed along, a contact button sits within the header for
 * as long as the gig's time allows it.
 */
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Shift } from "#/domain/records/shift";
import { shouldRenderOnsiteContactModal } from "#/domain/shifts/contact";
import { useScreen } from "#/navigation/useScreen";
import { OnsiteContactModal } from "#/shared/shifts/OnsiteContactModal";
import { WorkExperienceViewNetwork } from "#/shared/workHistory/WorkExperienceViewNetwork";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { ButtonNarrow } from "#/ui/buttons/ButtonNarrow";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useNow } from "#/ui/hooks/useNow";
import { ConnectionsStrip } from "../member/ConnectionsStrip";
import { ProfileAvatarNetwork } from "../member/ProfileAvatarNetwork";
import { useOrgUser } from "./useOrgUser";

/** Whom a Pro asks for at a gig. */
export function ContactProfile({ userId, gig }: { userId: number; gig?: Shift }) {
  const { goBack } = useScreen("OrgUserProfile");
  const { load, profile, connection } = useOrgUser(userId);
  useEffect(() => workAnalytics.onOrgUserProfileView(userId), [userId]);
  // The profile of an earlier load stays in the state when a reload fails, so the check for an
  // error is what takes the old page away in favour of trying again.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar showBack onPressLeft={goBack} />
      {load.isFirst ? activityIndicator("large") : null}
      {load.error ? <TryAgain {...load} /> : null}
      {profile && !load.isFirst && !load.error ? (
        <ScrollView>
          <ProfileAvatarNetwork member={profile} connection={connection}>
            {gig ? <Contact gig={gig} /> : null}
          </ProfileAvatarNetwork>
          <ConnectionsStrip invites userId={userId} firstName={profile.firstName} isMe={false} />
          <WorkExperienceViewNetwork workHistory={profile.workHistory ?? []} />
        </ScrollView>
      ) : null}
    </View>
  );
}

/** Calls or texts them, around the time of the gig. */
function Contact({ gig }: { gig: Shift }) {
  // Renewed by the minute, so the button can come and go while the screen stays open.
  const now = useNow("minute");
  const [isOpen, setIsOpen] = useState(false);
  // Stands after the hooks, which React needs in the same order on each render.
  if (!shouldRenderOnsiteContactModal(gig, now)) return null;
  // Reported on the press and not while rendering, or else each new minute would count as another
  // view.
  function open() {
    workAnalytics.onOnsiteContactModalView(gig.id);
    setIsOpen(true);
  }
  return (
    <>
      <ButtonNarrow type="outlined-gray" title={strings.contact} onPress={open} />
      {isOpen ? <OnsiteContactModal gig={gig} onClose={() => setIsOpen(false)} /> : null}
    </>
  );
}
