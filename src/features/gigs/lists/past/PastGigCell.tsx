/*
 * Shows a finished gig as a card in two parts: a pressable block of facts that opens the gig's
 * detail as completed, and the review foot below it. Times, pay and role come from the gig, while
 * the photo and the name of the place come from the location in the store. The foot gets the same
 * location and passes it on to the review page. It lies outside the Pressable, so its own button
 * doesn't open the detail.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { getTotal } from "#/domain/shifts/pay";
import { timezoneName } from "#/domain/time/format";
import { RestaurantPhoto } from "#/shared/places/RestaurantPhoto";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { useByClock } from "#/ui/hooks/useNow";
import { LocationPinIcon } from "#/ui/icons/places";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { GigScheduleView } from "../GigScheduleView";
import { openGigDetail } from "../openGigDetail";
import { OwnReview } from "./OwnReview";

/** A gig that is over: when the worker worked, what they earned, and what is left to do. */
export function PastGigCell({ gig }: { gig: Shift }) {
  // The location can be missing from the store. The name then falls back to the gig's own
  // locationName, and the photo gets no URL.
  const location = useWorkerState(({ entities }) => entities.locations[gig.locationId]);
  // The zone is named for the start of the gig and not for today, since a zone with daylight
  // saving has two names: Los Angeles is PDT in summer and PST in winter.
  const zone = useByClock(() => timezoneName(gig.locationTimezone, gig.startsAt));
  // A missing accepted rate counts as 0 in the earnings, and the third argument tells getTotal
  // whether the worker never clocked in.
  return (
    <View style={styles.cell}>
      <Pressable
        role="button"
        onPress={() => openGigDetail(gig, true)}
        style={({ pressed }) => [styles.facts, pressed && { opacity: 0.6 }]}
      >
        <View style={styles.row}>
          <BodyText2>{`${strings.worked_time} ${zone}`.trim()}</BodyText2>
          <BodyText2 style={styles.right}>{strings.gross_earnings}</BodyText2>
        </View>
        <View style={styles.row}>
          <GigScheduleView isCompleted gig={gig} fontSize={24} />
          <Header2>{getTotal(gig.acceptedShiftFeeRate ?? 0, gig, !gig.clockedInAt)}</Header2>
        </View>
        <View style={styles.place}>
          <RestaurantPhoto type="small" photoUrl={location?.photoUrl} />
          <View style={styles.names}>
            <Header2>{getRoleName(gig)}</Header2>
            <View style={styles.business}>
              <LocationPinIcon tintColor={colors.steel} />
              <BodyText2>{location?.name ?? gig.locationName}</BodyText2>
            </View>
          </View>
        </View>
      </Pressable>
      <OwnReview gig={gig} location={location} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { backgroundColor: colors.white },
  facts: { gap: 6, paddingTop: 16, paddingBottom: 12, paddingHorizontal: 20 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },
  right: { flexShrink: 1, textAlign: "right" },
  place: { flexDirection: "row", alignItems: "center", gap: 14, paddingTop: 6 },
  names: { flex: 1, gap: 3 },
  business: { flexDirection: "row", alignItems: "center", gap: 6 },
});
