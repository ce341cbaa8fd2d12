/*
 * Shows a row of numbered steps with the present one marked, a description below it and a link to
 * the policy. The cancellation type picks an entry of the ladders table, which holds the steps,
 * the present index and the text, so a new type needs only a new entry there. The layout then fits
 * the width of the steps to their number, the font scale and the size of the screen. It keeps no
 * state, and its answers go straight to the handlers it is given.
 */
import { PixelRatio, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isLargeScreen } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { strings } from "#/strings/tableA";
import { Exclamation } from "../artwork/Exclamation";
import { DialogButtons, holdingBack } from "./DialogButtons";
import { DialogCard } from "./DialogCard";
import type { StrikeOptions } from "./options";

/**
 * The two answers close the dialog, as dialogs.tsx wraps them. The link to the policy is passed on
 * as it is, so pressing it leaves the dialog open unless its own handler closes it.
 */
type Props = StrikeOptions & { onPressPositive: () => void; onPressNegative: () => void };

/** Shows a worker where they stand on the ladder of strikes, and what this cancellation will cost. */
export function StrikeDialogLayout({
  title = "",
  titleColor = colors.grey,
  cancellationType,
  customTextBody,
  onPressDeactivationPolicies,
  ...buttons
}: Props) {
  // Without a type the entry none applies: no steps and no description, but the box with the link
  // is still drawn.
  const { steps, current, description } = ladders[cancellationType ?? "none"];
  // Four steps take 0.22 of the window's width each, three take 0.3. With enlarged text each takes
  // 0.4 and the row may wrap, so two stand side by side and the rest go below.
  const isLong = steps.length === 4;
  // "Deactivation" must fit on one line.
  const isLargeText = PixelRatio.getFontScale() > 1;
  return (
    <DialogCard name={title} padding={13} picture={<Exclamation />}>
      <Text role="heading" style={[styles.title, { color: titleColor }]}>
        {title}
      </Text>
      <View style={[styles.steps, isLargeText && { flexWrap: "wrap" }]}>
        {steps.map((step, index) => (
          <Step
            key={step.label}
            {...step}
            index={index}
            share={isLargeText ? 0.4 : isLong ? 0.22 : 0.3}
            isNarrow={isLong && !isLargeText && !isLargeScreen}
            isNow={index === current}
          />
        ))}
      </View>
      <View style={styles.box}>
        <Text style={styles.description}>
          {description.map((part, index) => (
            <Text key={part} style={index % 2 ? styles.bold : styles.dim}>
              {index ? ` ${part}` : part}
            </Text>
          ))}
        </Text>
        <Text style={styles.policy}>
          <Text role="link" style={{ color: colors.basil }} onPress={onPressDeactivationPolicies}>
            {strings.tap_here}
          </Text>
          {` ${strings.for_the_deactivation_policy}`}
        </Text>
      </View>
      {customTextBody}
      <View style={styles.buttons}>
        <DialogButtons {...holdingBack} {...buttons} />
      </View>
    </DialogCard>
  );
}

type StepProps = {
  /**
   * Fills the bar, at full strength for the present step and at 0.2 for the others.
   */
  color: string;
  /**
   * Also serves as the key of the step, so no two steps of one ladder may share a label.
   */
  label: string;
  /**
   * Counted from 0 and shown above the bar, so good standing is number 0. In HOURS_72 the present
   * index 2 marks the last warning.
   */
  index: number;
  /** Of the window's width. */
  share: number;
  /**
   * Makes the label 10 high instead of 12. It is set only for four steps on a small screen without
   * enlarged text, as wrapped steps have room enough.
   */
  isNarrow: boolean;
  isNow: boolean;
};

function Step({ color, label, index, share, isNarrow, isNow }: StepProps) {
  // The number and the label share this emphasis. The bar has its own opacity, because it fades
  // much further.
  const emphasis = { opacity: isNow ? 1 : 0.7, fontWeight: isNow ? "500" : "normal" } as const;
  return (
    <View style={[styles.step, { width: device.window.width * share }]}>
      <Text style={[styles.number, emphasis]}>{index}</Text>
      <View style={[styles.bar, { backgroundColor: color, opacity: isNow ? 1 : 0.2 }]} />
      <Text
        maxFontSizeMultiplier={1.6}
        style={[styles.label, isNarrow && { fontSize: 10 }, emphasis]}
      >
        {label}
      </Text>
    </View>
  );
}

/**
 * These three steps occur in more than one ladder. They must stand above the table, which reads
 * them as soon as the module loads.
 */
const good = { color: colors.basil, label: strings.good_standing };
const over = { color: colors.brandRed, label: strings.deactivation };
const warning = { color: colors.strikeYellow, label: strings.warning };

/** The second and fourth part of each description are bold. */
const ladders = {
  SAME_DAY: {
    steps: [good, warning, over],
    current: 1,
    description: [
      strings.same_day_description_1,
      strings.same_day_description_2,
      strings.same_day_description_3,
      strings.same_day_description_4,
    ],
  },
  HOURS_2: {
    steps: [good, { color: colors.strikeYellow, label: strings.suspension }, over],
    current: 0,
    description: [strings.hours_2_description_1, strings.hours_2_description_2],
  },
  HOURS_72: {
    steps: [good, warning, { color: colors.strikeOrange, label: strings.last_warning }, over],
    current: 2,
    description: [
      strings.cancellation_description_1,
      strings.cancellation_description_2,
      strings.cancellation_description_3,
      strings.cancellation_description_4,
    ],
  },
  none: { steps: [], current: 0, description: [] },
};

/**
 * The const assertion keeps "center" as a literal type, which the text styles demand once this
 * object is spread into them.
 */
const regular = { fontFamily: "ProximaNova-Regular", textAlign: "center" } as const;

/**
 * The margins taken from the window's height are worked out once, when the module loads. At a
 * height of 800 the box gets 40 below it and the buttons get 24. The title's margin of 50 on iOS
 * makes room for the picture that hangs over the card's edge.
 */
const styles = StyleSheet.create({
  title: {
    ...regular,
    marginTop: device.os === "ios" ? 50 : 0,
    marginBottom: 30,
    paddingHorizontal: 10,
    fontSize: isLargeScreen ? 22 : 18,
  },
  steps: { flexDirection: "row", justifyContent: "center" },
  step: { paddingHorizontal: 3, marginBottom: 30 },
  number: { ...regular, marginBottom: 10, color: colors.grey },
  bar: { height: 3, borderRadius: 3 },
  label: { ...regular, marginTop: 10, fontSize: 12, color: colors.grey },
  box: {
    alignSelf: "stretch",
    marginBottom: device.window.height * 0.05,
    paddingVertical: 20,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: "#F0F0F0",
    borderRadius: 3,
    backgroundColor: colors.background,
  },
  description: { ...regular, marginBottom: 10 },
  dim: { opacity: 0.6 },
  bold: { fontFamily: "ProximaNova-Bold" },
  policy: regular,
  buttons: { alignSelf: "stretch", marginTop: 24, marginBottom: device.window.height * 0.03 },
});
