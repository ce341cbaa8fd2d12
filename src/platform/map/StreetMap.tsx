/*
 * Shows a Google map with the user's own position, the way as a line and the pins as markers. A
 * pin's coordinates are its key, so no two pins may share a position. The index sets the stacking:
 * the first pin gets 100, the second 200.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import MapView, { Marker, Polyline, PROVIDER_GOOGLE } from "react-native-maps";
import type { Point } from "../location/point";

export type StreetMapProps = {
  /**
   * The centre, and how many degrees the map spans in each direction.
   */
  region: { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };
  /** The last one lies on top. */
  pins: { at: Point; picture: ReactNode }[];
  /**
   * Empty when there is no line to draw.
   */
  route: Point[];
  routeColor: string;
  onPress?: () => void;
};

const coordinate = ({ lat, lng }: Point) => ({ latitude: lat, longitude: lng });

/** Fills its parent. */
export const StreetMap = ({ region, pins, route, routeColor, onPress }: StreetMapProps) => (
  <MapView
    provider={PROVIDER_GOOGLE}
    style={StyleSheet.absoluteFill}
    region={region}
    showsUserLocation
    showsIndoors={false}
    onPress={onPress}
  >
    {route.length > 0 ? (
      <Polyline coordinates={route.map(coordinate)} strokeColor={routeColor} strokeWidth={3} />
    ) : null}
    {pins.map(({ at, picture }, index) => (
      <Marker key={`${at.lat} ${at.lng}`} coordinate={coordinate(at)} zIndex={100 * (index + 1)}>
        {picture}
      </Marker>
    ))}
  </MapView>
);
