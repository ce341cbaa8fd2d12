import { createAction, createReducer } from "@reduxjs/toolkit";

export type Coordinate = {
  lat: number;
  lng: number;
  accuracy?: number | null;
  altitude?: number | null;
  heading?: number | null;
  speed?: number | null;
  timestamp?: number;
};

type Route = {
  routeCoords: { latitude: number; longitude: number }[] | null;
  drivingDurationText: string;
};

/** From where the worker sets out, and how they get to a gig. */
export type PlacesState = Route & {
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
  routeCoords: null,
  drivingDurationText: "",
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
  setRouteCoords: createAction<Route>("SET_ROUTE_COORDS"),
  setLastLocationUploadTime: createAction<number>("SET_LAST_LOCATION_UPLOAD_TIME"),
};

export const places = createReducer(unknown, (on) =>
  on
    .addCase(PlaceActions.setLocation, ({ coordinates }, { payload }) => {
      coordinates[payload.name] = payload.coordinate;
    })
    .addCase(PlaceActions.setDistanceFrom, (places, { payload }) => {
      places.distanceFrom = payload;
      places.routeCoords = null;
      places.drivingDurationText = "";
    })
    .addCase(PlaceActions.setRouteCoords, (places, { payload }) => {
      places.routeCoords = payload.routeCoords;
      places.drivingDurationText = payload.drivingDurationText;
    })
    .addCase(PlaceActions.setLastLocationUploadTime, (places, { payload }) => {
      places.lastLocationUploadTime = payload;
    }),
);
