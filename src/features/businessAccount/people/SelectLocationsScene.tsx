import { useEffect, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { LocationCell } from "#/shared/places/LocationCell";
import { assignLocations } from "#/state/business/account/assignLocations";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { useBusy } from "#/ui/hooks/useBusy";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { useActiveLocations } from "../useActiveLocations";

/** Which locations somebody looks after. */
export function SelectLocationsScene() {
  const { params, goBack } = useScreen("SelectLocations");
  const { assignedLocationIds, userId, onSave } = params;
  const dispatch = useAppDispatch();
  const { id: ownId, organizationId } = useBusinessState(({ me }) => me);
  const locations = useActiveLocations();
  const [selected, setSelected] = useState(assignedLocationIds);
  const [assigned, setAssigned] = useState(assignedLocationIds);
  const saving = useBusy<true>();

  useEffect(() => KelvoAnalytics.screen("assignedLocationsScene"), []);

  function toggle(id: number, isOn: boolean) {
    const next = isOn ? [...selected, id] : selected.filter((one) => one !== id);
    setSelected(next);
    KelvoAnalytics.screen("selectedLocations", { locations: next, view: "selectLocations" });
  }

  async function save() {
    if (!userId || !organizationId) return;
    const result = await dispatch(assignLocations(userId, assigned, selected));
    setAssigned(result.locationIds);
    await (userId === ownId
      ? dispatch(BusinessActions.getOrgUserLocations(organizationId, userId))
      : dispatch(BusinessActions.getOrgUsers(organizationId)));
    if (!result.failure) return goBack();
    openNext({
      title: "Warning",
      subTitle: "Some location(s) assignments failed, please check and try again.",
      negativeText: "OK",
    });
  }

  function submit() {
    const isSame =
      selected.length === assigned.length && selected.every((id) => assigned.includes(id));
    if (onSave) {
      onSave([...selected]);
      goBack();
    } else if (!isSame) {
      saving.run(true, save);
    }
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="SELECT LOCATIONS" showBack onPressLeft={goBack} />
      <FlatList
        data={locations}
        extraData={selected}
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={Separator}
        renderItem={({ item: { id } }) => (
          <LocationCell
            locationId={id}
            showSelector
            isSelected={selected.includes(id)}
            toggleSelection={toggle}
          />
        )}
      />
      <ActionButtonView fixed title="SAVE" isLoading={saving.busy !== null} onPress={submit} />
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  separator: { height: 1, marginLeft: 20, backgroundColor: colors.separator },
});
