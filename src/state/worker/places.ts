import { createAction, createReducer } from "@reduxjs/toolkit";
import type { Point } from "#/platform/location/point";
import type { Position } from "#/platform/location/watchPosition";

export type Coordinate = Point & Partial<Position>;

/** From where the worker sets out, and how they get to a gig. */
type PlacesState = {
  /** Absent while unknown. */
  coordinates: { current?: Coordinate; home?: Coordinate };
  /** Where distances are measured from. */
  distanceFrom: "city" | "home" | "current";
  /** When the position last changed, in whole seconds. */
  lastLocationUploadTime: number;
};

const unknown: PlacesState = {
  coordinates: {},
  distanceFrom: "city",
  lastLocationUploadTime: 0,
};

export const PlaceActions = {
  setLocation: createAction(
    "SET_LOCATION",
    (name: "current" | "home", coordinate: Coordinate | undefined) => ({
      payload: { name, coordinate },
    }),
  ),
  setDistanceFrom: createAction<PlacesState["distanceFrom"]>("SET_DISTANCE_FROM"),
  setLastLocationUploadTime: createAction<number>("SET_LAST_LOCATION_UPLOAD_TIME"),
};

export const places = createReducer(unknown, (on) =>
  on
    .addCase(PlaceActions.setLocation, ({ coordinates }, { payload }) => {
      coordinates[payload.name] = payload.coordinate;
    })
    .addCase(PlaceActions.setDistanceFrom, (places, { payload }) => {
      places.distanceFrom = payload;
    })
    .addCase(PlaceActions.setLastLocationUploadTime, (places, { payload }) => {
      places.lastLocationUploadTime = payload;
    }),
);
