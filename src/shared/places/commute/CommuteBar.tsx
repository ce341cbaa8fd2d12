/*
 * Shows a commute that the caller has looked up: the time for each way to travel, then the start
 * and the destination. It asks for no times itself. The edit button opens DistanceFromModal, which
 * writes the new start to the store; the bar gets no answer from it and shows the change once the
 * caller passes a new commute.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { writeAddress } from "#/domain/places/writeAddress";
import type { Location } from "#/domain/records/organization";
import { strings } from "#/strings/tableA";
import { TransportOptionIcons } from "#/ui/icons/keyed/TransportOptionIcons";
import { LocationHomeIcon, LocationPinIcon } from "#/ui/icons/places";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { DistanceFromModal } from "./DistanceFromModal";
import type { Commute } from "./useCommute";

type Props = {
  location: Location;
  commute: Commute;
  /** The business, where a caterer works at many places. */
  organizationName?: string;
};

/**
 * Sets the order of the times. Each name is a key both of commute.times and of
 * TransportOptionIcons, so it has to match both.
 */
const ways = ["driving", "public", "walk"] as const;

/** How long it takes to get there, from where, and the address. */
export function CommuteBar({ location, commute, organizationName }: Props) {
  // The modal is mounted only while this is true, so it starts from the stored choice each time it
  // opens.
  const [isChoosing, setIsChoosing] = useState(false);
  const { name, catering } = location;
  // A caterer's location named Pier 5 becomes "Harbor Grill - Pier 5". Without the catering flag
  // or an organization name, the location's name stands alone.
  const title = catering && organizationName ? `${organizationName} - ${name}` : name;

  function choose() {
    KelvoAnalytics.track("clickEditButton", { scene: "GigDetailsScene" });
    setIsChoosing(true);
  }

  return (
    <View style={styles.bar}>
      <View style={styles.ways}>
        {ways.map((way) => {
          const Icon = TransportOptionIcons[way];
          // A time that is missing or still being looked up reads N/A. Upper case comes first,
          // because replaceAll is case-sensitive: "1 hour 5 mins" turns into "1 HR 5 MINS", and "2
          // hours" into "2 HRS".
          return (
            <View key={way} style={styles.way}>
              <Icon />
              <Caption color={colors.chalkboard}>
                {(commute.times[way] || "N/A").toUpperCase().replaceAll("HOUR", "HR")}
              </Caption>
            </View>
          );
        })}
      </View>
      <End label={strings.from} icon={<LocationHomeIcon />}>
        <BodyText2 dark numberOfLines={oneLine()} style={styles.text}>
          {commute.origin.label}
        </BodyText2>
        <Pressable accessibilityRole="button" hitSlop={12} onPress={choose}>
          <Caption>{strings.edit}</Caption>
        </Pressable>
      </End>
      <End label={strings.to} icon={<LocationPinIcon />}>
        <View style={styles.text}>
          <BodyText2 bold>{title}</BodyText2>
          <BodyText2 numberOfLines={2 * oneLine()}>{writeAddress(location, ",\n")}</BodyText2>
        </View>
      </End>
      {isChoosing ? <DistanceFromModal onRequestClose={() => setIsChoosing(false)} /> : null}
    </View>
  );
}

const End = ({
  label,
  icon,
  children,
}: {
  label: string;
  icon: ReactNode;
  children: ReactNode;
}) => (
  <View style={styles.end}>
    <Caption color={colors.steel} maxFontSizeMultiplier={1.3} style={styles.label}>
      {label}
    </Caption>
    <View style={styles.icon}>{icon}</View>
    {children}
  </View>
);

/**
 * The minimum width of label and the fixed width of icon line up the texts of both ends, as long
 * as neither label outgrows 46.
 */
const styles = StyleSheet.create({
  bar: { gap: 12, padding: 17, borderBottomWidth: 1, borderBottomColor: colors.separator },
  ways: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 8 },
  way: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 5,
    backgroundColor: colors.porcelain,
  },
  end: { flexDirection: "row", alignItems: "flex-start" },
  label: { minWidth: 46, paddingTop: 1 },
  icon: { width: 24, alignItems: "center" },
  text: { flex: 1, marginLeft: 8 },
});
