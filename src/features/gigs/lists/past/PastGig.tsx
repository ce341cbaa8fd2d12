import { memo } from "react";
import { View } from "react-native";
import type { Shift } from "#/domain/records/shift";
import { GigDay } from "../GigDay";
import { PastGigCell } from "./PastGigCell";

/** The day and the card of a gig that is over. */
export const PastGig = memo(({ gig }: { gig: Shift }) => (
  <View>
    <GigDay gig={gig} />
    <View style={{ marginHorizontal: 10 }}>
      <PastGigCell gig={gig} />
    </View>
  </View>
));
