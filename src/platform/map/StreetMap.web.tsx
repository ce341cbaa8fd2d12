/*
 * Stands in for the phone's map with a plain drawing. The layout reports the size in pixels, from
 * which a scale in pixels per degree follows, and one projection then places both the way and the
 * pins around the region's centre. The streets depend on the size alone, so they stay put when the
 * region moves.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Path, Polyline } from "react-native-svg";
import type { Point } from "../location/point";
import type { StreetMapProps } from "./StreetMap";

/** The map library exists for phones only. This draws some streets, the pins and the way. */
export function StreetMap({ region, pins, route, routeColor, onPress }: StreetMapProps) {
  // Until the first layout the size is zero, and so is the scale.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });

  // The degrees that fit into the narrower side decide, as on a real map.
  const scale = Math.min(width / region.longitudeDelta, height / region.latitudeDelta) || 0;
  // Latitude grows upwards but y grows downwards, hence the minus. At 400 by 800 pixels and 0.02
  // degrees each way the scale is 20,000, so a point 0.005 degrees east of the centre gets x = 200
  // + 100 = 300.
  const place = ({ lat, lng }: Point) => ({
    x: width / 2 + (lng - region.longitude) * scale,
    y: height / 2 - (lat - region.latitude) * scale,
  });

  return (
    <Pressable
      accessibilityRole={onPress && "button"}
      accessibilityLabel="Map"
      onPress={onPress}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[StyleSheet.absoluteFill, styles.ground]}
    >
      <Svg width={width} height={height}>
        {streets(width, height).map((d) => (
          <Path key={d} d={d} stroke="#FFFFFF" strokeWidth={5} />
        ))}
        <Polyline
          points={route
            .map(place)
            .map(({ x, y }) => `${x},${y}`)
            .join(" ")}
          stroke={routeColor}
          strokeWidth={3}
          fill="none"
        />
      </Svg>
      {pins.map(({ at, picture }) => {
        const { x, y } = place(at);
        return (
          <View key={`${at.lat} ${at.lng}`} style={[styles.pin, { left: x, top: y }]}>
            {picture}
          </View>
        );
      })}
    </Pressable>
  );
}

/**
 * Both sets of lines slant, so they start beyond the left edge and below the bottom to fill the
 * corners. A size of zero gives no lines.
 */
function streets(width: number, height: number) {
  const lines: string[] = [];
  for (let x = -height; x < width + height; x += 46)
    lines.push(`M${x} 0l${height * 0.3} ${height}`);
  for (let y = 10; y < height + width; y += 38) lines.push(`M0 ${y}l${width} ${-width * 0.15}`);
  return lines;
}

const styles = StyleSheet.create({
  ground: { overflow: "hidden", backgroundColor: "#E8EDE6" },
  // The point of a pin marks the place.
  pin: { position: "absolute", transform: [{ translateX: "-50%" }, { translateY: "-100%" }] },
});
