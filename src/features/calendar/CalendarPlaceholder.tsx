/*
 * Asks for the organization's shifts from the moment of mounting on, and lists those that the
 * state holds as pressable rows. The request fills the state and the rows are drawn from it, so
 * shifts that other requests have stored appear too if they pass the same filter. Pressing a row
 * opens the shift's form.
 */
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import type { Shift } from "#/domain/records/shift";
import { getDayAndTimes } from "#/domain/shifts/texts";
import { navigate } from "#/navigation/navigation";
import { Placeholder } from "#/navigation/Placeholder";
import { BusinessActions } from "#/state/business/actions";
import { shiftExpand } from "#/state/business/shifts/gigs";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useFreshList } from "#/ui/hooks/useFreshList";
import { BodyText2 } from "#/ui/typography/Typography";

/** Stands in for the calendar: a plain list of the coming shifts, which opens their forms. */
export function CalendarPlaceholder() {
  const dispatch = useAppDispatch();
  const gigs = useBusinessState((state) => state.gigs);
  const locations = useBusinessState(({ locationEntities }) => locationEntities.locations);
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  // Fixed once at mount, so the request and the filter share one boundary that doesn't move
  // between renders. The filter compares it as text, which follows time as long as both sides are
  // written in the same ISO form.
  const [startsAtOrAfter] = useState(() => new Date().toISOString());
  useFreshList(() => {
    const query = { startsAtOrAfter, limit: 200, expand: shiftExpand };
    return dispatch(BusinessActions.findGigs(organizationId, query));
  }, gigs);

  // Fake shifts are told by the mere presence of the isFake key. A shift without an active flag
  // stays in; only an explicit false drops it.
  const coming = Object.values(gigs.byId)
    .filter(
      (gig): gig is Shift =>
        !("isFake" in gig) && gig.startsAt > startsAtOrAfter && gig.active !== false,
    )
    .sort((one, other) => other.id - one.id);
  return (
    <Placeholder name="CalendarScene" leadsTo={["ShiftRequest", "SunsettingGigsInfo"]}>
      <ScrollView style={styles.list}>
        {coming.map((gig) => {
          // Undefined until the location is in the state, and then a press does nothing, since the
          // form needs it.
          const location = locations[gig.locationId];
          const roleName = gig.roleName ?? "";
          return (
            <Pressable
              key={gig.id}
              accessibilityRole="button"
              onPress={() => location && navigate("EditShift", { gig, location, roleName })}
              style={styles.row}
            >
              <BodyText2 bold>{`${roleName}, ${gig.locationName}: ${gig.status}`}</BodyText2>
              <BodyText2>{getDayAndTimes(gig)}</BodyText2>
            </Pressable>
          );
        })}
      </ScrollView>
    </Placeholder>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, alignSelf: "stretch" },
  row: { padding: 8 },
});
