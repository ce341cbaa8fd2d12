/*
 * Draws a workplace as a row: the logo on the left, the texts in the middle and the children, if
 * there are any, at the right edge. Missing data is tolerated, since the location can be partial,
 * null or absent. The first address line is left out when empty, while city and state are joined
 * from whichever of them exist. The distance is shown unless the caller turns it off.
 */
import type { PropsWithChildren } from "react";
import { PixelRatio, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Location } from "#/domain/records/organization";
import { LocationPinIcon } from "#/ui/icons/places";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { DistanceLabel } from "./DistanceLabel";
import { RestaurantPhoto } from "./RestaurantPhoto";

type Props = PropsWithChildren<{
  /** The role, or the name of a job. */
  title?: string;
  location?: Partial<Location> | null;
  organization?: { name: string } | null;
  /** Measures from where the worker is, so only the worker app can. */
  showDistance?: boolean;
}>;

/** Where one works: logo, role, business and address. Beside it stands what one earns there. */
export function BasicGigCell({
  title,
  location,
  organization,
  showDistance = true,
  children,
}: Props) {
  // The empty object lets the destructuring work without a location. The default for the name
  // covers undefined only.
  const { name = "", photoUrl, catering, addressLines, city, state } = location ?? {};
  // A caterer works at other people's places.
  const business = catering && organization?.name ? `${organization.name} - ${name}` : name;
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        <View style={styles.photo}>
          <RestaurantPhoto type="small" photoUrl={photoUrl} />
        </View>
        <View style={styles.facts}>
          <Header2>{title}</Header2>
          <BodyText2 dark>{business}</BodyText2>
          <View style={styles.address}>
            <LocationPinIcon tintColor={colors.steel} />
            <View style={{ flex: 1 }}>
              {addressLines?.line_1 ? (
                <BodyText2 numberOfLines={oneLine()}>{addressLines.line_1}</BodyText2>
              ) : null}
              <BodyText2 numberOfLines={oneLine()}>
                {[city, state].filter(Boolean).join(", ")}
              </BodyText2>
            </View>
          </View>
          {showDistance ? <DistanceLabel location={location} /> : null}
        </View>
      </View>
      {children ? <View style={styles.pay}>{children}</View> : null}
    </View>
  );
}

/**
 * The basis of the place grows with the font scale, 175 at scale 1 and 350 at scale 2, so the pay
 * stops fitting beside it and wraps. The automatic left margin keeps the pay at the right edge on
 * either line.
 */
const styles = StyleSheet.create({
  // With large letters the pay comes below.
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 8, backgroundColor: colors.white },
  place: {
    flexDirection: "row",
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 175 * PixelRatio.getFontScale(),
  },
  pay: {
    alignItems: "flex-end",
    gap: 5,
    marginLeft: "auto",
    paddingTop: 14,
    paddingRight: 20,
    paddingBottom: 10,
  },
  photo: { paddingHorizontal: 20, paddingTop: 20 },
  facts: { flex: 1, gap: 3, paddingTop: 17, paddingBottom: 10 },
  address: { flexDirection: "row", gap: 6, paddingTop: 3 },
});
