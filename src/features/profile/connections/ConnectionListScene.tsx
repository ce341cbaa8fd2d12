/*
 * Shows the connections of one member, with the route's `isMe` choosing between two lists. The
 * worker's own list can also start a chat, while another member's list just opens profiles.
 */
import { View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Member } from "#/domain/records/network";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { ConnectionList, OwnConnectionList } from "#/shared/people/connections/ConnectionList";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";

/**
 * Defined outside the component, like `openChat`, so the lists get the same function in every
 * render.
 */
const openProfile = ({ id }: Member) =>
  navigate("KelvoProfile", { userId: id, fromScene: "ConnectionList" });

const openChat = (receiverUserId: number) => navigate("ChatChannel", { receiverUserId });

/** Whom a member knows. */
export function ConnectionListScene() {
  const { params, goBack } = useScreen("ConnectionList");
  // `firstName` is needed just for the title of another member's list, so a caller may leave it
  // out.
  const { profileUserId, isMe, firstName = "" } = params;
  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      <PresentedNavigationBar
        showBack
        onPressLeft={goBack}
        title={isMe ? strings.my_connections : strings.user_connections(firstName)}
      />
      {isMe ? (
        <OwnConnectionList
          profileUserId={profileUserId}
          onShowConnectionProfile={openProfile}
          onStartChat={openChat}
        />
      ) : (
        <ConnectionList profileUserId={profileUserId} onShowConnectionProfile={openProfile} />
      )}
    </View>
  );
}
