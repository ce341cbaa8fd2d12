/*
 * Shows a bar whose button opens a modal with the start and end codes of each given day.
 * useShiftCodes runs as soon as the bar is drawn and not when the modal opens, so the codes may
 * already be there by then. Whether the modal is open is the only state held here, and it is reset
 * when the screen loses focus.
 */
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { screen } from "#/analytics/isMobile";
import { colors } from "#/domain/constants/colors";
import { SHIFT_CODE_CTA_HEADER_HEIGHT, Shadow } from "#/domain/constants/sizes";
import { type Day, formatCalendarDay } from "#/domain/time/calendar";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { SlideView } from "#/ui/display/SlideView";
import { KelvoModal } from "#/ui/modals/KelvoModal";
import { inBanner } from "#/ui/notices/InstructionToastView";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { useShiftCodes } from "./useShiftCodes";

const title = "TODAY'S SHIFT CODES";

/**
 * Banners draws this only when days has an entry; with none the modal would hold its opening
 * sentence and no codes.
 */
type Props = { today: Day; days: readonly Day[] };

/** What the Pros of these days need to start and to end. */
export function ShiftCodesCTA({ today, days }: Props) {
  const codes = useShiftCodes(days);
  const [isOpen, setIsOpen] = useState(false);
  // On return to the calendar they are closed.
  const isInFront = useIsFocused();
  // Set while rendering, so React renders again at once instead of first showing the modal over
  // another screen. The test of isOpen ends this after one round; without it the call would repeat
  // until React throws.
  if (isOpen && !isInFront) setIsOpen(false);

  function open() {
    screen("shiftCodes");
    setIsOpen(true);
  }

  // The heading with the date is left out only when today is the sole day. One day joins to itself
  // and can equal today, while two join with a comma between them and equal no single day, so both
  // get a heading. Yesterday alone gets one as well.
  return (
    <SlideView startY={-100} style={styles.bar}>
      <Caption {...inBanner} color={colors.chalkboard} style={{ flex: 1 }}>
        {title}
      </Caption>
      <KelvoButton labelSize={12} onPress={open} style={styles.open}>
        {strings.open}
      </KelvoButton>
      <KelvoModal
        blurs
        visible={isOpen}
        headerTitle={title}
        onRequestClose={() => setIsOpen(false)}
        button={null}
      >
        <View style={styles.body}>
          <BodyText2 dark>
            Pros with shifts that require codes today will need these to start and end their shifts.
          </BodyText2>
          {codes.map(({ day, shiftStartCode, shiftEndCode }) => (
            <View key={day} style={styles.day}>
              {days.join() === today ? null : (
                <BodyText2 bold>{`Shifts of ${formatCalendarDay(day, "dddd, MMMM D")}`}</BodyText2>
              )}
              <View style={styles.codes}>
                <Code code={shiftStartCode} label="START SHIFT CODE" />
                <Code code={shiftEndCode} label="END SHIFT CODE" />
              </View>
            </View>
          ))}
        </View>
      </KelvoModal>
    </SlideView>
  );
}

const Code = ({ code, label }: { code: string; label: string }) => (
  <View style={{ flex: 1, alignItems: "center", gap: 4 }}>
    <Text style={styles.code}>{code}</Text>
    <Caption color={colors.steel}>{label}</Caption>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: SHIFT_CODE_CTA_HEADER_HEIGHT,
    paddingHorizontal: 20,
    backgroundColor: colors.white,
    ...Shadow(),
  },
  open: { minWidth: 80, minHeight: 34 },
  body: { gap: 24, padding: 20, paddingBottom: 30 },
  day: { gap: 10 },
  codes: { flexDirection: "row", gap: 10 },
  code: { fontFamily: "BebasNeueRegular", fontSize: 48, color: colors.chalkboard },
});
