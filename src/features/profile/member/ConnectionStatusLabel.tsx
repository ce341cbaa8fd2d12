/*
 * Shows a tag on the profile of a connected member and asks for confirmation before the connection
 * is removed. The tag only opens the sheet; the removal and its busy state belong to the
 * connection passed in. Without a connection neither the tag nor the sheet is drawn.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { Tag } from "#/ui/lists/Tag";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { Answers } from "./Answers";
import type { Connection } from "./useConnection";

type Props = { name: string; connection: Connection };

/** Marks a connection. A press can end it. */
export function ConnectionStatusLabel({ name, connection }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const { status, remove } = connection;
  // This also takes the sheet away. "Yes" doesn't close it, so it stays open and busy during the
  // removal, remains after a failure for another try, and goes once the status is no longer
  // connected.
  if (!status?.isConnected) return null;

  // The view is reported here and not in an effect, so it counts once per press and not on other
  // renders.
  function ask() {
    connectionsAnalytics.analyticsScreen.removeConnectionModal();
    setIsAsking(true);
  }

  return (
    <>
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={ask}
        style={({ pressed }) => pressed && { opacity: 0.2 }}
      >
        <Tag plum extraPadding copy={strings.connections_connected_status} />
      </Pressable>
      <Sheet
        visible={isAsking}
        name={strings.connections_remove_this_connection}
        onRequestClose={() => setIsAsking(false)}
      >
        <View style={styles.texts}>
          <Header3 role="heading">{strings.connections_remove_this_connection}</Header3>
          <BodyText1>{strings.remove_connections}</BodyText1>
          <BodyText1>
            {`${strings.remove_connections_confirm} `}
            <BodyText1 bold>{name}</BodyText1>
            {` ${strings.remove_connections_confirm_2}`}
          </BodyText1>
        </View>
        <Answers
          no={strings.nevermind}
          onNo={() => setIsAsking(false)}
          yes={strings.yes}
          onYes={remove.run}
          isLoading={remove.isBusy}
          color={colors.chalkboard}
        />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({ texts: { gap: 12, marginBottom: 20 } });
