/*
 * Lets the worker pick a city and saves it to their profile. The pick waits in local state until
 * the button sends it through `useAct`. Success closes the modal and then renews what depends on
 * the place.
 */
import { useState } from "react";
import { type City, CityStateAutocomplete } from "#/shared/places/address/CityStateAutocomplete";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useAct } from "#/ui/hooks/useAct";
import { KelvoModal } from "#/ui/modals/KelvoModal";

type Props = { visible: boolean; onRequestClose: () => void };

/**
 * City and state are taken by position: the terms Austin, TX, USA give Austin and TX. With fewer
 * terms the missing ones are undefined.
 */
const geoDataOf = ({ place_id, terms = [], geometry: { location } }: City) => ({
  city: terms[0]?.value,
  state: terms[1]?.value,
  lat: location.lat,
  lng: location.lng,
  placeId: place_id,
});

/** Asks where the worker lives, who would otherwise see the jobs of New York. */
export function AddCityModal({ visible, onRequestClose }: Props) {
  const dispatch = useAppDispatch();
  const [city, setCity] = useState<City | null>(null);
  // With no city picked nothing is sent and the action yields null.
  const save = useAct(
    async () => (city ? dispatch(WorkerActions.updateMe({ geoData: geoDataOf(city) })) : null),
    async () => {
      onRequestClose();
      // Awaited, so that the profile is read again before the positions are invalidated and a
      // search that follows can start from the new city.
      await dispatch(WorkerActions.getMe());
      dispatch(WorkerActions.invalidatePositions());
    },
  );
  return (
    <KelvoModal
      blurs
      visible={visible}
      headerTitle={strings.add_city.toUpperCase()}
      headerTheme="primary"
      actionButtonTitle={strings.save}
      isLoading={save.isBusy}
      shouldPersistTaps
      onSubmit={save.run}
      onRequestClose={onRequestClose}
    >
      <CityStateAutocomplete onChange={setCity} />
    </KelvoModal>
  );
}
