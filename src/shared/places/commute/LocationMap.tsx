import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { frame } from "#/domain/places/route";
import { device } from "#/platform/device/device";
import { StreetMap } from "#/platform/map/StreetMap";
import { HomePin, LocationPinIcon } from "#/ui/icons/places";
import { Palette } from "#/ui/typography/Palette";
import type { Commute } from "./useCommute";

const { width, height } = device.window;

type Props = { commute: Commute; fullscreen?: boolean; onPress?: () => void };

/** The place on a map, with the way that leads there. */
export function LocationMap({ commute, fullscreen = false, onPress }: Props) {
  const { place, origin, route } = commute;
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
          routeColor={Palette.Plum}
          onPress={onPress}
        />
      ) : null}
    </View>
  );
}

const StartPin = () => (
  <View style={[styles.pin, { transform: [{ scale: 0.6 }] }]}>
    <HomePin />
  </View>
);

const PlacePin = () => (
  <View style={styles.pin}>
    <LocationPinIcon tintColor={colors.pomodoro} />
  </View>
);

const styles = StyleSheet.create({
  pin: { transform: [{ scale: 2 }], transformOrigin: "bottom" },
  box: { width, height: 160, backgroundColor: colors.shade },
});
