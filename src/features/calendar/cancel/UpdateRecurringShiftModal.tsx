/*
 * Explains that a day of a series can't be changed yet, and when it can. It changes nothing
 * itself: the button and the card's own closing both call the caller's handler.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { AnyShift } from "#/state/business/shifts/days";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { WarningInfoIcon } from "#/ui/icons/marks";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import { Card } from "../shift/Card";

/**
 * Only the lead days are needed, so a caller can pass any object that has them.
 */
type Props = { gig: Pick<AnyShift, "shiftCreationLeadDays">; onRequestClose: () => void };

/** A day of a series can be changed once it has a shift. */
export function UpdateRecurringShiftModal({ gig, onRequestClose }: Props) {
  // Rounds up, so that a started week counts in full: 14 days give 2 weeks, and 10 days give 2 as
  // well. Zero or missing lead days give 0, and then the texts speak of weeks without a number.
  // The count brings its own trailing space for that reason.
  const weeks = Math.ceil((gig.shiftCreationLeadDays ?? 0) / 7);
  const count = weeks > 0 ? `${weeks} ` : "";
  return (
    <Card name="REQUEST CHANGE" onRequestClose={onRequestClose}>
      <View style={styles.head}>
        <WarningInfoIcon />
        <Header2 role="heading">REQUEST CHANGE</Header2>
      </View>
      <BodyText1>
        {`Sorry! You can not modify a shift that starts over ${count}weeks from now. In order to address this issue, you can do the following:`}
      </BodyText1>
      <View style={styles.item}>
        <View style={styles.dot} />
        <BodyText1 style={{ flex: 1 }}>
          {`Modify this shift once it’s ${count}weeks within this shift’s start time.`}
        </BodyText1>
      </View>
      <KelvoButton onPress={onRequestClose}>OK</KelvoButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: "center", gap: 10 },
  item: { flexDirection: "row", gap: 10 },
  dot: { width: 5, height: 5, marginTop: 9, borderRadius: 3, backgroundColor: colors.chalkboard },
});
