import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { notServed } from "#/domain/booking/notServed";
import type { Location } from "#/domain/records/organization";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { LocationBody } from "#/state/business/locations/locations";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { holds } from "#/state/merge";
import { useAct } from "#/ui/hooks/useAct";
import { tellUploadFailed } from "../EditLogo";

type About = { organizationId: number; locationId?: number; logo?: string };

/** Stores a location, and its logo once it exists. `onDone` tells what came of it. */
export function useSaveLocation(
  { organizationId, locationId, logo }: About,
  onDone: (message: string) => void,
) {
  const dispatch = useAppDispatch();
  const locations = useBusinessState(({ locationEntities }) => locationEntities.locations);
  /** What was there before the first try. */
  const [known] = useState(locations);

  async function create(body: LocationBody) {
    const find = BusinessActions.getOrgLocations(organizationId);
    let added: Location | undefined;
    const exists = whether(find, ({ entities }) => {
      added = Object.values((entities.locations ?? {}) as Record<number, Location>).find(
        ({ id, name, addressLines }) =>
          !known[id] && name === body.name && addressLines?.line_1 === body.addressLines?.line_1,
      );
      return added !== undefined;
    });
    const request = BusinessActions.createNewLocation(organizationId, body);
    const result = await dispatch(carryOut(request, exists));
    if (!isSuccess(result)) return result;
    const [created = added] = Object.values(
      (result.response?.entities.locations ?? {}) as Record<number, Location>,
    );
    if (created && logo) {
      const sent = await dispatch(BusinessActions.uploadLocationPhoto(created.id, logo));
      if (!isSuccess(sent)) tellUploadFailed();
    }
    await dispatch(find);
    if (!result.response) dispatch(BusinessActions.handToBooking({ location: created }));
    return { ...result, response: created };
  }

  async function update(id: number, body: LocationBody) {
    const { name, addressLines, city, state, phone, instructions } = body;
    let stored: Location | undefined;
    const isStored = whether(BusinessActions.getLocationDetails(id), ({ entities }) => {
      stored = entities.locations?.[id];
      return holds(stored, { name, addressLines, city, state, phone, instructions });
    });
    const result = await dispatch(carryOut(BusinessActions.updateLocation(id, body), isStored));
    if (!isSuccess(result)) return result;
    return { ...result, response: result.response?.entities.locations?.[id] ?? stored };
  }

  return useAct(
    (body: LocationBody) => {
      // They can hold the code of a door.
      const { instructions: _secret, ...reported } = body;
      KelvoAnalytics.track(locationId ? "updateLocation" : "createLocation", {
        action: "submit",
        location: JSON.stringify(reported),
      });
      return locationId ? update(locationId, body) : create(body);
    },
    ({ response: location }) => {
      KelvoAnalytics.track(locationId ? "updateLocation" : "createLocation", {
        result: "success",
        locationId: location?.id,
        organizationId,
      });
      const done = locationId ? "updated" : "created";
      onDone(
        location && !location.regionId ? notServed : `You have successfully ${done} this location!`,
      );
    },
  );
}
