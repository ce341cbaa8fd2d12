/*
 * Saves a location for the form that calls it, by update if there is a locationId and by creation
 * otherwise. The caller passes getBody instead of a finished body, so that the typed values can be
 * laid over a record fetched just before. A creation whose answer got lost is remembered in a ref,
 * and the next try may then update that location instead of adding a second one. The logo follows
 * after creation, as its upload needs the id.
 */
import { useId, useRef } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { notServed } from "#/domain/booking/notServed";
import type { Location } from "#/domain/records/organization";
import { isStoredAs } from "#/shared/places/form/placeForm";
import { isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import type { LocationBody } from "#/state/business/locations/locations";
import { carryOut, whether } from "#/state/carryOut";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch } from "#/state/hooks";
import { actInTurn } from "#/state/inTurn";
import { useAct } from "#/ui/hooks/useAct";
import { tellUploadFailed } from "../EditLogo";

type About = { organizationId: number; locationId?: number; logo?: string };

/** Stores a location, and its logo once it exists. */
export function useSaveLocation({ organizationId, locationId, logo }: About, onDone: () => void) {
  const dispatch = useAppDispatch();
  // A new location has no id yet; this keeps the keys of two open forms apart.
  const ownId = useId();
  const record = `location ${locationId ?? ownId}`;
  /** What this form has created without hearing of it. Its next try corrects it. */
  const found = useRef<Location>(undefined);

  async function create(body: LocationBody) {
    const list = BusinessActions.getOrgLocations(organizationId);
    const isNamed = ({ name }: Location) => name === body.name;
    const isThere = ({ addressLines }: Location) =>
      addressLines?.line_1 === body.addressLines?.line_1;
    const own = found.current;
    // Either the name or the first address line has to match, so one of them may be corrected
    // between tries. Created as "Hall" at "1 Elm St" and retried as "Main Hall" at the same
    // address, it is updated. With both changed, a new one is created.
    const result = await (own && (isNamed(own) || isThere(own))
      ? update(own.id, body)
      : dispatch(
          createOnce({
            request: BusinessActions.createNewLocation(organizationId, body),
            list,
            read: ({ entities }) => Object.values(entities.locations ?? {}),
            // Stricter than above: a location in the list counts as the one just sent only if name
            // and address line both agree.
            isSame: (one) => isNamed(one) && isThere(one),
            onFound(location) {
              found.current = location;
            },
          }),
        ));
    if (!isSuccess(result)) return result;
    const { response: location } = result;
    if (logo && location) {
      // A failed upload is told on its own and does not fail the save, for the location already
      // exists.
      const sent = await dispatch(BusinessActions.uploadLocationPhoto(location.id, logo));
      if (!isSuccess(sent)) tellUploadFailed();
    }
    // Awaited before the hand-over, so that the list has been asked for again by then.
    await dispatch(list);
    dispatch(BusinessActions.handToBooking({ location }));
    return result;
  }

  async function update(id: number, body: LocationBody) {
    // Filled by the check below when carryOut runs it, and used as the response if the update
    // itself brought no record.
    let stored: Location | undefined;
    const isStored = whether(BusinessActions.getLocationDetails(id), ({ entities }) => {
      stored = entities.locations?.[id];
      return isStoredAs(stored, body);
    });
    const result = await dispatch(carryOut(BusinessActions.updateLocation(id, body), isStored));
    if (!isSuccess(result)) return result;
    return { ...result, response: result.response?.entities.locations?.[id] ?? stored };
  }

  return useAct(
    actInTurn(record, async (getBody: (fresh?: Location) => LocationBody) => {
      // A colleague may have changed it while the form stood open.
      const fresh =
        locationId &&
        (await askTwice(() => dispatch(BusinessActions.getLocationDetails(locationId))));
      if (fresh && !isSuccess(fresh)) return fresh;
      // For a new location, or if the answer lacks the record, this passes undefined and getBody
      // falls back on its own default.
      const body = getBody(fresh ? fresh.response.entities.locations?.[locationId] : undefined);
      // They can hold the code of a door.
      const { instructions: _secret, ...reported } = body;
      KelvoAnalytics.track(locationId ? "updateLocation" : "createLocation", {
        action: "submit",
        location: JSON.stringify(reported),
      });
      const result = await (locationId ? update(locationId, body) : create(body));
      if (isSuccess(result)) {
        KelvoAnalytics.track(locationId ? "updateLocation" : "createLocation", {
          result: "success",
          locationId: result.response?.id,
          organizationId,
        });
      }
      return result;
    }),
    {
      news({ response: location }) {
        const done = `You have successfully ${locationId ? "updated" : "created"} this location!`;
        // A location without a regionId is stored like the others, but the user reads the
        // notServed text in place of the success message.
        const subTitle = location && !location.regionId ? notServed : done;
        return { title: "Confirmed", subTitle, negativeText: "CLOSE" };
      },
      goOn: onDone,
    },
  );
}
