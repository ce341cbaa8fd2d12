import { useScreen } from "#/navigation/useScreen";
import { isProApp } from "#/platform/build/client";
import { useMyId } from "../member/useMember";
import { ContactProfile } from "./ContactProfile";
import { MyProfile } from "./MyProfile";
import { TeammateProfile } from "./TeammateProfile";

/** Who books for a business: seen by a Pro, by a colleague, or by themselves. */
export function OrgUserProfileScene() {
  const { params } = useScreen("OrgUserProfile");
  const myId = useMyId() ?? 0;
  const userId = Number(params.userId ?? myId);
  if (isProApp) return <ContactProfile userId={userId} gig={params.gig} />;
  return userId === myId ? <MyProfile userId={userId} /> : <TeammateProfile userId={userId} />;
}
