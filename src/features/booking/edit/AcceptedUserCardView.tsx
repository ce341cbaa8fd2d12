/*
 * Draws a card with a photo, a name, a role, a colored state and a place, all from its props. The
 * state comes from a table keyed by the shift's status, and the clock-in times can replace its
 * text. The card keeps no state of its own, so it follows the shift it is given.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import { writeAddress } from "#/domain/places/writeAddress";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftStatus } from "#/domain/records/shift";
import type { User } from "#/domain/records/user";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { LocationPinIcon } from "#/ui/icons/places";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";

type Props = {
  /**
   * Both clock times are needed besides the status, because FILLED alone doesn't tell whether the
   * work has begun.
   */
  gig: Pick<Shift, "status" | "clockedInAt" | "clockedOutAt">;
  location: Location;
  roleName: string;
  /** The Pro who holds the shift. */
  user?: User | null;
};

/**
 * Partial on purpose: a status that is missing here falls back to "Booked" in grey where the card
 * is drawn, so a new status needs no entry to be shown.
 */
const states: Partial<Record<ShiftStatus, { text: string; color: string }>> = {
  FILLED: { text: "Filled", color: colors.basil },
  "IN REVIEW": { text: "In Review", color: colors.basil },
  CONFIRMED: { text: "Confirmed", color: colors.basil },
  PROCESSED: { text: "Completed", color: colors.grey },
  CANCELED: { text: "Canceled", color: colors.grey },
};

/** Says at the top of a form which shift it changes. */
export function AcceptedUserCardView({ gig, location, roleName, user }: Props) {
  const { text, color } = states[gig.status] ?? { text: "Booked", color: colors.grey };
  // Changes the text and not the color: a FILLED shift with a clock-in and no clock-out reads "In
  // Progress" on the basil of "Filled". After the clock-out it reads "Filled" again until the
  // status changes.
  const isRunning = gig.status === "FILLED" && gig.clockedInAt && !gig.clockedOutAt;
  return (
    <View style={styles.card}>
      <AsyncImage source={{ uri: user?.photoUrl }} size={50} />
      <View style={styles.facts}>
        <View style={styles.row}>
          <View style={{ flex: 1 }}>
            {user ? <BodyText1 bold>{getFullName(user)}</BodyText1> : null}
            <BodyText1 dark>{roleName}</BodyText1>
          </View>
          <View style={[styles.state, { backgroundColor: color }]}>
            <Caption color={colors.white}>{isRunning ? "In Progress" : text}</Caption>
          </View>
        </View>
        <View style={styles.row}>
          <LocationPinIcon tintColor={colors.steel} />
          <View style={{ flex: 1 }}>
            <BodyText2 dark numberOfLines={oneLine()}>
              {location.name}
            </BodyText2>
            <BodyText2 numberOfLines={oneLine()}>{writeAddress(location)}</BodyText2>
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  facts: { flex: 1, gap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  state: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
});
