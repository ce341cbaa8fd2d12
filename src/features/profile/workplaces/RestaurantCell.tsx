/*
 * Lays out one row for a place: its photo, its name above its address, and whatever the caller
 * puts at the end.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { RestaurantPhoto } from "#/shared/places/RestaurantPhoto";
import { BodyText2, Header2 } from "#/ui/typography/Typography";

type Props = {
  name: string;
  /**
   * May have several lines. When empty, its text is left out, so no gap remains under the name.
   */
  address: string;
  photoUrl?: string | null;
  /** At the end of the row. */
  children?: ReactNode;
};

/** A place where the worker has worked. */
export const RestaurantCell = ({ name, address, photoUrl, children }: Props) => (
  <View style={styles.row}>
    <RestaurantPhoto type="small" photoUrl={photoUrl} />
    <View style={styles.texts}>
      <Header2>{name}</Header2>
      {address ? <BodyText2>{address}</BodyText2> : null}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 14, minHeight: 80, padding: 15 },
  texts: { flex: 1, gap: 4 },
});
