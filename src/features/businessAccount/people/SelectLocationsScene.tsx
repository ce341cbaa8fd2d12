/*
 * Lets the user tick locations, either for an existing user or for a form that is still being
 * filled in. If the caller passes onSave, the ticked ids go back to it and no assignment is sent.
 * Otherwise the difference between assigned and selected is saved for userId, and the servers are
 * then asked what the user really has. That answer decides whether the screen closes or warns, and
 * it becomes the starting point of the next try.
 */
import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { LocationCell } from "#/shared/places/LocationCell";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { assignLocations } from "#/state/business/account/assignLocations";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { AddPicture } from "#/ui/artwork/AddPicture";
import { CheckPicture } from "#/ui/artwork/CheckPicture";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { useBusy } from "#/ui/hooks/useBusy";
import { useLoad } from "#/ui/hooks/useLoad";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ListFoot } from "../ListFoot";
import { useActiveLocations } from "../useActiveLocations";

/** Reports those that only the first list has. */
function track(event: string, list: readonly number[], other: readonly number[]) {
  // With list [1, 2, 4] and other [1, 3] this leaves [2, 4]. Swapping the two lists gives [3],
  // which is how one function reports both additions and removals.
  const locations = list.filter((id) => !other.includes(id));
  if (locations.length === 0) return;
  KelvoAnalytics.track(event, { result: "success", locations: JSON.stringify(locations) });
}

/** Which locations somebody looks after. */
export function SelectLocationsScene() {
  const { params, goBack } = useScreen("SelectLocations");
  const { assignedLocationIds, userId, onSave } = params;
  const dispatch = useAppDispatch();
  const { id: ownId, organizationId } = useBusinessState(({ me }) => me);
  const locations = useActiveLocations();
  const load = useLoad(() => dispatch(BusinessActions.getOrgLocations(organizationId ?? 0)));
  // What is ticked now. Its partner below holds what the user is known to have, and the two are
  // compared when saving.
  const [selected, setSelected] = useState(assignedLocationIds);
  const [assigned, setAssigned] = useState(assignedLocationIds);
  const saving = useBusy<true>();

  useEffect(() => KelvoAnalytics.screen("assignedLocationsScene"), []);

  // Builds a new array each time, since the state must not be changed in place and the list
  // redraws its rows when extraData changes.
  function toggle(id: number, isOn: boolean) {
    const next = isOn ? [...selected, id] : selected.filter((one) => one !== id);
    setSelected(next);
    KelvoAnalytics.screen("selectedLocations", { locations: next, view: "selectLocations" });
  }

  /** Which locations the user has now, by the servers. */
  async function read(orgId: number, id: number) {
    // Own locations have a request of their own; those of a teammate are read from the contacts in
    // the team list. A failed request or an unknown user gives undefined, which is not the same as
    // an empty list: that would mean no locations at all.
    if (id === ownId) {
      const own = await dispatch(BusinessActions.getOrgUserLocations(orgId, id));
      return isSuccess(own) ? rowsOf(own.response).map((location) => location.id) : undefined;
    }
    const team = await dispatch(BusinessActions.getOrgUsers(orgId));
    if (!isSuccess(team)) return undefined;
    const user = rowsOf(team.response).find((one) => one.id === id);
    return user?.locationContacts?.map(({ locationId }) => locationId);
  }

  async function save() {
    // Both ids are needed for the requests; 0 counts as missing too.
    if (!userId || !organizationId) return;
    const result = await dispatch(assignLocations(userId, assigned, selected));
    track("addLocationContact", selected, assigned);
    track("deleteLocationContact", assigned, selected);
    // Where an answer got lost, it may have been done.
    const now = (await read(organizationId, userId)) ?? result.locationIds;
    const isActive = (id: number) => locations.some((location) => location.id === id);
    // Inactive locations have no row here, so nobody can untick them, and they are carried over as
    // they were. With assigned [1, 9], 9 inactive and [1, 2] from the servers, this gives [1, 2,
    // 9]. Dropping 9 would make the next comparison see a change nobody made, as selected still
    // holds it.
    setAssigned([...now.filter(isActive), ...assigned.filter((id) => !isActive(id))]);
    // Compares only the locations on show. With 1 and 2 on show, selected [1, 9] and now [1] count
    // as done, because 9 is not looked at.
    const isDone = locations.every(({ id }) => selected.includes(id) === now.includes(id));
    // A reported failure doesn't keep the screen open if the servers already have what was ticked.
    if (!result.failure || isDone) return goBack();
    openNext({
      title: "Warning",
      subTitle: "Some location(s) assignments failed, please check and try again.",
      negativeText: "OK",
    });
  }

  function submit() {
    // Order plays no part: [1, 2] and [2, 1] are the same. Equal length plus inclusion is enough
    // as long as no id occurs twice, and toggle only adds an id whose row is not ticked.
    const isSame =
      selected.length === assigned.length && selected.every((id) => assigned.includes(id));
    if (onSave) {
      // The caller gets a copy, so it doesn't share the array held in this state.
      onSave([...selected]);
      goBack();
    } else if (!isSame) {
      // While this runs, the rows are disabled, so the ticks on screen stay those that are being
      // saved.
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
        ListFooterComponent={<ListFoot {...load} />}
        renderItem={({ item }) => {
          const isSelected = selected.includes(item.id);
          return (
            <Pressable
              role="checkbox"
              aria-checked={isSelected}
              disabled={saving.busy !== null}
              onPress={() => toggle(item.id, !isSelected)}
            >
              <LocationCell location={item}>
                {isSelected ? <CheckPicture /> : <AddPicture />}
              </LocationCell>
            </Pressable>
          );
        }}
      />
      <ActionButtonView fixed title="SAVE" isLoading={saving.busy !== null} onPress={submit} />
    </View>
  );
}

/**
 * Defined outside the scene so that it stays the same component between renders; a new one each
 * time would be mounted afresh.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  separator: { height: 1, marginLeft: 20, backgroundColor: colors.separator },
});
