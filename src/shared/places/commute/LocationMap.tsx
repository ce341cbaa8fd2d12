/*
 * Draws a commute as a street map with a pin at the place, a pin at the start where one is wanted,
 * and the route between them. Until the place is known, only the empty box is drawn, at its full
 * size, so that what lies below doesn't jump.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { frame } from "#/domain/places/route";
import { device } from "#/platform/device/device";
import { StreetMap } from "#/platform/map/StreetMap";
import { HomePin, LocationPinIcon } from "#/ui/icons/places";
import type { Commute } from "./useCommute";

const { width, height } = device.window;

type Props = { commute: Commute; fullscreen?: boolean; onPress?: () => void };

/** The place on a map, with the way that leads there. */
export function LocationMap({ commute, fullscreen = false, onPress }: Props) {
  const { place, origin, route } = commute;
  // A start at the current position gets no pin, and neither does an unknown one. The region is
  // still framed with origin.point in both cases.
  const from = origin.from === "current" ? null : origin.point;
  return (
    <View style={fullscreen ? { flex: 1 } : styles.box}>
      {place ? (
        <StreetMap
          region={frame(place, origin.point, width / height)}
          pins={[
            ...(from ? [{ at: from, picture: <StartPin /> }] : []),
            { at: place, picture: <PlacePin /> },
          ]}
          route={route}
          routeColor={colors.plum}
          onPress={onPress}
        />
      ) : null}
    </View>
  );
}

const StartPin = () => (
  <Pin size={[30, 38]} scale={0.6}>
    <HomePin />
  </Pin>
);

const PlacePin = () => (
  <Pin size={[18, 22]} scale={2}>
    <LocationPinIcon tintColor={colors.pomodoro} />
  </Pin>
);

/**
 * scale changes only the drawing and size only the box, so a larger scale can need a larger size
 * too.
 */
type PinProps = PropsWithChildren<{ size: [width: number, height: number]; scale: number }>;

/** A phone cuts off what is drawn outside of a pin's box, and scaling makes no box larger. */
const Pin = ({ size: [width, height], scale, children }: PinProps) => (
  <View collapsable={false} style={[styles.pin, { width, height }]}>
    <View style={{ transform: [{ scale }], transformOrigin: "bottom" }}>{children}</View>
  </View>
);

/**
 * Together with the transform origin, flex-end keeps the foot of the picture on the lower edge of
 * the box at whatever scale.
 */
const styles = StyleSheet.create({
  pin: { alignItems: "center", justifyContent: "flex-end" },
  box: { width, height: 160, backgroundColor: colors.shade },
});
