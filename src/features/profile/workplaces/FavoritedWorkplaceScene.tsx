/*
 * Lists the places whose ids came with the navigation parameters, as far as the store has a record
 * of them. It sends no request of its own; a record that reaches the store later adds its row,
 * because the locations are read through a selector.
 */
import { FlatList, View } from "react-native";
import { writeAddress } from "#/domain/places/writeAddress";
import { useScreen } from "#/navigation/useScreen";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { Divider } from "#/ui/typography/Divider";
import { RestaurantCell } from "./RestaurantCell";

/** The places that like the worker. Only those are known where the worker had a gig. */
export function FavoritedWorkplaceScene() {
  const { params, goBack } = useScreen("FavoritedWorkplace");
  const locations = useWorkerState(({ entities }) => entities.locations);
  // An unknown id yields an empty list, which `flatMap` drops. Ids 4, 9 and 12 with no record for
  // 9 give the rows 4 and 12, in the order of the parameters.
  const known = params.favoriteLocationIds.flatMap((id) => locations[id] ?? []);
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.who_has_favorited_me} showBack onPressLeft={goBack} />
      <FlatList
        data={known}
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={Divider}
        renderItem={({ item }) => (
          <RestaurantCell
            name={item.name}
            address={writeAddress(item, "\n")}
            photoUrl={item.photoUrl}
          />
        )}
      />
    </View>
  );
}
