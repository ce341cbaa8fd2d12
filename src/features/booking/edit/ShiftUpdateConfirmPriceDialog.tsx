/*
 * Shows a shift at its new time with the old and the new hourly rate, and asks whether to go on.
 * It computes no price and sends nothing itself: both rates come in as props, and the two buttons
 * call `onClose` and `onSubmit`. The edit form shows it while a new price waits for an answer.
 */
import { StyleSheet, Text, View } from "react-native";
import { formatClock, type ShiftHours } from "#/domain/booking/hours";
import { colors } from "#/domain/constants/colors";
import { formatDollars } from "#/domain/money/dollars";
import type { Shift } from "#/domain/records/shift";
import { type Day, formatCalendarDay } from "#/domain/time/calendar";
import { accentBar } from "#/shared/shifts/accent";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, BodyText2, Header3 } from "#/ui/typography/Typography";

type Props = {
  /**
   * These two names are all it takes from the shift. The time comes separately, because the record
   * still has the old one.
   */
  shift: Pick<Shift, "roleName" | "locationName">;
  /** When it is to take place. */
  day: Day;
  /**
   * The chosen hours, not those of the stored shift.
   */
  hours: ShiftHours;
  /** In cents per hour. */
  currentRate: number;
  /**
   * Compared with `currentRate` to choose the wording: 4500 against 4000 takes
   * `price_change_copy`, while a lower or equal rate takes `price_decrease_copy`. The edit form
   * passes 0 as the current rate if the shift has none, so a positive new rate then reads as a
   * rise.
   */
  newRate: number;
  /**
   * Runs for the cancel button and also when the sheet asks to be closed, so leaving in either way
   * counts as a no to the price.
   */
  onClose: () => void;
  /**
   * The edit form passes its changes on from here, so this is the step that agrees to the new
   * rate.
   */
  onSubmit: () => void;
};

/** A shift that moves can cost more, or less. Nothing is sent before the business agrees. */
export function ShiftUpdateConfirmPriceDialog({
  shift,
  day,
  hours,
  currentRate,
  newRate,
  onClose,
  onSubmit,
}: Props) {
  // Both ends of the range go through this one pattern, so they are written alike.
  const clock = (time: string) => formatClock(time, "h:mma");
  return (
    <Sheet
      name={strings.confirm_price_change}
      onRequestClose={onClose}
      foot={
        <View style={styles.buttons}>
          <KelvoButton
            type="borderedDarkText"
            style={[styles.button, { borderColor: colors.separator }]}
            textStyle={styles.label}
            onPress={onClose}
          >
            {strings.price_change_cancel.toUpperCase()}
          </KelvoButton>
          <KelvoButton style={styles.button} textStyle={styles.label} onPress={onSubmit}>
            {strings.price_change_accept.toUpperCase()}
          </KelvoButton>
        </View>
      }
    >
      <View style={{ gap: 14 }}>
        <Header3 role="heading">{strings.confirm_price_change}</Header3>
        <View style={accentBar()}>
          <BodyText1 bold>{shift.roleName}</BodyText1>
          <BodyText2 dark>{shift.locationName}</BodyText2>
          <BodyText2>
            {`${formatCalendarDay(day, "MMM D, YYYY")} • ${clock(hours.start)} - ${clock(hours.end)}`}
          </BodyText2>
        </View>
        <KelvoModalDash />
        <BodyText1 dark>
          {newRate > currentRate ? strings.price_change_copy : strings.price_decrease_copy}
          <Text style={styles.rate}>{` ${formatDollars(currentRate)}/hr `}</Text>
          to
          <Text style={styles.rate}>{` ${formatDollars(newRate)}/hr`}</Text>.
        </BodyText1>
      </View>
    </Sheet>
  );
}

/**
 * The two buttons share the row equally through `flex: 1`, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  rate: { fontFamily: "ProximaNova-Semibold" },
  buttons: { flexDirection: "row", gap: 10, padding: 20, paddingTop: 0 },
  button: { flex: 1, borderRadius: 4 },
  label: { fontSize: 13, letterSpacing: 0, opacity: 1 },
});
