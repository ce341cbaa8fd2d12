/*
 * Draws a bar with a time label, the button for a missing start code, and a row with the buttons
 * for finishing and for texting support. The code button decides for itself whether it appears.
 * The bar reads the same hook only to style the finish button.
 */
import { PixelRatio, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { textKelvo } from "#/shared/session/textKelvo";
import { TimeLabel } from "#/shared/shifts/TimeLabel";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { BodyText2 } from "#/ui/typography/Typography";
import { EnterStartCodeButton } from "../codes/EnterStartCodeButton";
import { useShiftCodes } from "../codes/useShiftCodes";
import { FinishGigButton } from "./FinishGigButton";

/** The gig that is under way, with the way out. */
export function GigProgressWidget({ gig }: { gig: Shift }) {
  // Affects only the look of the finish button, which becomes bordered instead of primary. A
  // missing start code doesn't disable it.
  const { isStartCodeMissing } = useShiftCodes(gig);
  return (
    <View style={styles.bar}>
      <BodyText2 dark>
        {`${strings.current_gig}: `}
        <TimeLabel gig={gig} style={{ color: colors.basil }} />
      </BodyText2>
      <EnterStartCodeButton gig={gig} style={styles.button} labelSize={14} />
      <View style={styles.row}>
        <FinishGigButton
          gig={gig}
          type={isStartCodeMissing ? "borderedLightText" : "primary"}
          style={[styles.button, styles.half]}
          labelSize={14}
        />
        <KelvoButton
          type="bordered"
          style={[styles.button, styles.half]}
          labelSize={14}
          onPress={() => textKelvo()}
        >
          {strings.contact_kelvo.toUpperCase()}
        </KelvoButton>
      </View>
    </View>
  );
}

/**
 * Each half asks for 120 points times the font scale and grows into the rest. In a row 300 wide,
 * scale 1 needs 120 + 10 + 120 = 250 and fits, while scale 1.5 needs 180 + 10 + 180 = 370 and
 * wraps. The scale is read once, when the module loads.
 */
const styles = StyleSheet.create({
  bar: {
    gap: 9,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
    backgroundColor: colors.white,
  },
  // With large text they lie below each other.
  row: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  half: { flexGrow: 1, flexBasis: 120 * PixelRatio.getFontScale() },
  button: { minHeight: 38, borderRadius: 4 },
});
