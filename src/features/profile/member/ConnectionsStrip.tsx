import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { ConnectionAbstract } from "#/shared/people/ConnectionAbstract";
import { useSharedState } from "#/state/hooks";

type Props = {
  userId: number;
  firstName: string;
  isMe: boolean;
  /** Whoever has no connections yet is invited to find some. */
  invites?: boolean;
  /** Where one's own connections lead while there are none. */
  onEmpty?: () => void;
};

/** Whom a member knows. The experiment has to be on. */
export function ConnectionsStrip({ userId, firstName, isMe, invites, onEmpty }: Props) {
  const isOn = useSharedState(({ me }) => Boolean(me.experiments.Connections?.connectionsEnabled));
  const people = useSharedState(({ connections }) =>
    isMe ? connections.connectionsSorted : connections.userConnections[userId],
  );
  const count = useSharedState(({ connections }) =>
    isMe ? connections.connectionCount : connections.userConnectionsCount[userId],
  );
  // Until they are here, nobody is said to know nobody.
  if (!isOn || !people || count === null) return null;

  function open() {
    if (onEmpty && !count) return onEmpty();
    navigate("ConnectionList", { profileUserId: userId, isMe, firstName });
    KelvoAnalytics.screen("connectionsListScene");
  }

  return (
    <View style={styles.strip}>
      <ConnectionAbstract
        isMe={invites}
        connectionCount={count}
        connectionProfiles={people}
        onClick={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.separator },
});
