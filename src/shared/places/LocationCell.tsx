/*
 * Draws a location as a row with an optional photo, the name above the address, and whatever the
 * caller passes as children at the end. The texts take all the width that is left, which pushes
 * the children to the right edge. The photo and its placeholder share one size, so the row keeps
 * its layout whichever is drawn.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { writeAddress } from "#/domain/places/writeAddress";
import type { Location } from "#/domain/records/organization";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { LocationPinIcon } from "#/ui/icons/places";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { RestaurantPlaceholder } from "./RestaurantPlaceholder";

type Props = {
  location: Location;
  showPhoto?: boolean;
  /** What the list has to say of the location, at the end of its row. */
  children?: ReactNode;
};

/** One of the business's own locations, as a row of a list. */
export function LocationCell({
  location: { name, photoUrl, addressLines, city, state },
  showPhoto = true,
  children,
}: Props) {
  // The name may take one line more than the address. The pin must not shrink while the address
  // may, so a long address is cut instead of squeezing the icon.
  return (
    <View style={styles.row}>
      {showPhoto ? (
        <AsyncImage
          source={{ uri: photoUrl }}
          size={42}
          placeholderImg={<RestaurantPlaceholder size={42} />}
        />
      ) : null}
      <View style={styles.texts}>
        <Header2 numberOfLines={oneLine() + 1} style={styles.name}>
          {name}
        </Header2>
        <View style={styles.address}>
          <View style={{ flexShrink: 0 }}>
            <LocationPinIcon />
          </View>
          <BodyText2 numberOfLines={oneLine()} style={{ flexShrink: 1 }}>
            {writeAddress({ addressLines, city, state })}
          </BodyText2>
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 70, padding: 14 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16 },
  address: { flexDirection: "row", alignItems: "center", gap: 6 },
});
