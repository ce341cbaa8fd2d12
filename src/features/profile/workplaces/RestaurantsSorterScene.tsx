/*
 * Shows the workplace orders as a radio list and stores the one the worker settles on. The stored
 * order is read once on mount into local state, and taps change only that state. Nothing is
 * written until Save, so leaving by the back button drops the pick.
 */
import { useEffect, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { WORKPLACE_ORDERS } from "#/domain/places/workplaces";
import { useScreen } from "#/navigation/useScreen";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { FilterRow } from "#/ui/lists/FilterRow";
import { keepOrder, orderTitles, readOrder } from "./order";

const scene = "sortRestaurauntsScene";

/** In which order the workplaces stand. */
export function RestaurantsSorterScene() {
  const { goBack } = useScreen("RestaurantsSorter");
  // Stands in until readOrder has answered, and is the same order that readOrder falls back to.
  const [chosen, setChosen] = useState<(typeof WORKPLACE_ORDERS)[number]>("name");
  useEffect(() => {
    KelvoAnalytics.screen(scene);
    readOrder().then(setChosen);
  }, []);

  async function save() {
    // WorkplacesScene reads the stored order again when it gets the focus back, so the write has
    // to be finished before this screen closes. The other way round, the list could still find the
    // old order.
    await keepOrder(chosen);
    goBack();
    KelvoAnalytics.track("saveSort", { scene, sortBy: orderTitles[chosen] });
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.sort} showBack onPressLeft={goBack} />
      <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
        {WORKPLACE_ORDERS.map((order) => (
          <FilterRow key={order} title={orderTitles[order]}>
            <Pressable
              role="radio"
              aria-checked={order === chosen}
              aria-label={orderTitles[order]}
              hitSlop={10}
              onPress={() => setChosen(order)}
            >
              <RadioCircle isOn={order === chosen} />
            </Pressable>
          </FilterRow>
        ))}
      </ScrollView>
      <ActionButtonView title={strings.save} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 20, paddingVertical: 10 } });
