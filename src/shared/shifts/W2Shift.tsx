/*
 * Three stateless pieces for a W2 shift: its rates, a line of disclaimer and its breaks. ShiftRate
 * works out hours, unit, label and rate once for each row, then lays the same values out in one of
 * two ways, depending on `view`. The breaks become plain texts here and are drawn by a shared
 * bulleted box.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { OVERTIME_TYPE } from "#/domain/constants/shifts";
import { formatDollars } from "#/domain/money/dollars";
import type { ShiftBreak, W2RateRow } from "#/domain/records/shift";
import { getBreakTextFromBreak, hoursOfRow } from "#/domain/shifts/workRules";
import { strings } from "#/strings/tableB";
import { BulletedInstructionTextBox } from "#/ui/tooltips/BulletedInstructionTextBox";
import { Tooltip } from "#/ui/tooltips/Tooltip";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * What a business sees of a shift whose Pro is an employee: the rates with their overtime, and the
 * breaks. The summary of an order shows them, and the details of a shift.
 */

type RatesProps = {
  /**
   * Rows may lack fields: a missing name becomes "RATE" and a missing rate 0. The name is also the
   * React key, so it should occur once in a list.
   */
  rates: readonly Partial<W2RateRow>[];
  /** The summary writes each rate as one sentence. */
  view: "summary" | "detail";
};

/**
 * Names that aren't listed here, "RATE" among them, get an empty label.
 */
const labels: Partial<Record<W2RateRow["name"], string>> = {
  [OVERTIME_TYPE.OVERTIME_RATE]: strings.overtime_rate,
  [OVERTIME_TYPE.DOUBLETIME_RATE]: strings.doubletime_rate,
};

export const ShiftRate = ({ rates, view }: RatesProps) => (
  <View style={styles.rates}>
    {rates.map(({ name = "RATE", ...row }) => {
      const hours = hoursOfRow(row);
      const rate = row.rate ?? 0;
      const label = labels[name] ?? "";
      // The unit is looked up with the number of hours, so its wording can depend on it.
      const unit = strings.hr(hours);
      // The detail view writes the dollar sign itself, in small type, and so asks formatDollars to
      // leave it out; otherwise it would stand there twice. The summary uses the sign from
      // formatDollars.
      return (
        <View key={name} style={[styles.row, view === "summary" && { marginBottom: 5 }]}>
          <Tooltip
            label={strings.shift_rate_tooltip}
            customIconMarginStyle={{ marginLeft: 0, marginRight: 5 }}
            tooltipContainerStyle={{ marginLeft: 25, marginRight: view === "summary" ? 20 : 40 }}
          />
          {view === "summary" ? (
            <BodyText2 bold style={styles.text}>
              {`${label} ${strings.rate}: `}
              <BodyText2>{`${hours} ${unit} x `}</BodyText2>
              <Text style={styles.amount}>{`${formatDollars(rate)}/hr`}</Text>
            </BodyText2>
          ) : (
            <BodyText2 bold style={[styles.text, { color: colors.steel }]}>
              {`${hours} `}
              <Text style={styles.small}>{`${unit} ${label} x `.toUpperCase()}</Text>
              <Text style={styles.amount}>
                <Text style={styles.small}>$</Text>
                {formatDollars(rate, { omitDollarSign: true })}
                <Text style={styles.small}>/HR</Text>
              </Text>
            </BodyText2>
          )}
        </View>
      );
    })}
  </View>
);

type DisclaimerProps = { children: string; style?: StyleProp<TextStyle> };

/**
 * The caller's style comes last, so it can override the margin.
 */
export const ShiftDisclaimer = ({ children, style }: DisclaimerProps) => (
  <BodyText2 style={[{ marginBottom: 10 }, style]}>{children}</BodyText2>
);

/**
 * map also passes the index and the array, so an optional second parameter added to
 * getBreakTextFromBreak would receive the index.
 */
export const ShiftBreaksBreakdown = ({ breaks }: { breaks: readonly ShiftBreak[] }) => (
  <BulletedInstructionTextBox
    title={strings.w2_shift_breaks}
    bulletTexts={breaks.map(getBreakTextFromBreak)}
    bottomText={strings.shift_break_disclaimer}
    Tooltip={<Tooltip label={strings.shift_breaks_tooltip} />}
  />
);

/**
 * flexShrink lets a long rate wrap beside the tooltip icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  rates: { marginVertical: 10 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end" },
  text: { flexShrink: 1, textAlign: "right" },
  amount: { fontFamily: "ProximaNova-Semibold", color: colors.basil },
  small: { fontSize: 10 },
});
