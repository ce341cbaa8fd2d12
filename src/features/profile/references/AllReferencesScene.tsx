/*
 * Shows the endorsements that the route's params carry, one ReferenceCell for each, in the order
 * given. Nothing is loaded here, so the list is as fresh as the screen that opened it.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { ReferenceCell } from "./ReferenceCell";

/** What others have written about the worker. */
export function AllReferencesScene() {
  // Without endorsements in the params the list is simply empty, with the bar still above it.
  const { params, goBack } = useScreen("AllReferences");
  return (
    <View style={styles.screen}>
      <PresentedNavigationBar title={strings.endorsements} showBack onPressLeft={goBack} />
      <FlatList
        data={params.endorsements ?? []}
        keyExtractor={(_endorsement, index) => String(index)}
        renderItem={({ item }) => <ReferenceCell endorsement={item} />}
        style={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { marginHorizontal: 20 },
});
