/*
 * Watches the position while the store says that permission is granted, keeps each new position in
 * storage and in the store, and uploads those that are due around a gig. The permission is written
 * by useLocationPermission; when it is withdrawn, the effect ends the watch.
 */
import { useEffect } from "react";
import { useStore } from "react-redux";
import { isWithinLocationUploadTimeFrame } from "#/domain/shifts/actions";
import { LocationPermission } from "#/platform/location/LocationPermission";
import { type Position, watchPosition } from "#/platform/location/watchPosition";
import { storage } from "#/platform/storage/storage";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { upcomingGigs } from "#/state/worker/gigs/ownGigs";
import { uploadLocation } from "#/state/worker/locationService";
import { PlaceActions } from "#/state/worker/places";
import type { WorkerAppState } from "#/state/worker/reducer";

const UPLOAD_EVERY_S = 30;

/**
 * Follows the worker while they allow it. Around their gigs the servers learn where they are.
 */
export function usePosition() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const isGranted = useWorkerState(({ util }) => LocationPermission.isGranted(util.locPermission));

  useEffect(() => {
    if (!isGranted) return;
    // Later positions are compared with the last upload before this watch.
    const lastUpload = getState().places.lastLocationUploadTime;

    // State is read afresh for each position, so a new gig or sign-in counts without starting the
    // watch again.
    function follow(position: Position) {
      const { places, me } = getState();
      const { current } = places.coordinates;
      if (current?.lat === position.lat && current.lng === position.lng) return;
      // The timestamp is in milliseconds: 90500 becomes 90, to match the unit of UPLOAD_EVERY_S.
      const seconds = Math.floor(position.timestamp / 1000);
      storage.set("location", JSON.stringify(position));
      dispatch(PlaceActions.setLocation("current", position));
      dispatch(PlaceActions.setLastLocationUploadTime(seconds));
      // Exactly 30 seconds is not enough: after an upload at 1000, 1030 isn't due and 1031 is.
      const isDue = seconds - lastUpload > UPLOAD_EVERY_S;
      if (
        me.id &&
        isDue &&
        isWithinLocationUploadTimeFrame(position.timestamp, upcomingGigs(getState()))
      ) {
        dispatch(uploadLocation(me.id, position));
      }
    }
    return watchPosition(follow);
  }, [dispatch, getState, isGranted]);
}
