/*
 * Puts together the card of one gig: times, role, place and pay in an area that opens the details,
 * and the action buttons below it. The location is read from the store here once and handed to
 * both parts. As the component is memoized, a parent's render reaches it only when the gig is
 * another object, so a gig must be replaced and not mutated.
 */
import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { BasicGigCell } from "#/shared/places/BasicGigCell";
import { useWorkerState } from "#/state/hooks";
import { Divider } from "#/ui/typography/Divider";
import { openGigDetail } from "../openGigDetail";
import { GigButtons } from "./GigButtons";
import { GigPay } from "./GigPay";
import { GigTimes } from "./GigTimes";

/** A gig that lies ahead or goes on now, with all that the worker can do about it. */
export const MyGigCell = memo(function MyGigCell({ gig }: { gig: Shift }) {
  // The lookup finds nothing if the location isn't in the store, and GigButtons accepts a missing
  // one.
  const location = useWorkerState(({ entities }) => entities.locations[gig.locationId]);
  return (
    <View style={styles.cell}>
      <Pressable
        role="button"
        onPress={() => openGigDetail(gig)}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        <GigTimes gig={gig} />
        <Divider />
        <BasicGigCell title={getRoleName(gig)} location={location} />
        <GigPay gig={gig} />
      </Pressable>
      <GigButtons gig={gig} location={location} />
    </View>
  );
});

const styles = StyleSheet.create({ cell: { backgroundColor: colors.white } });
