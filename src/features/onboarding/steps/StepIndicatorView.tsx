/*
 * Draws the steps as equal columns, each with a round mark, a label and, from the second on, a
 * line to the mark before. Everything follows from comparing a step's index with currentStep.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { GigAcceptedCheckIcon } from "#/ui/icons/marks";

/**
 * Counts from 0. With three labels and currentStep 1, the first mark is basil with a check, the
 * second white and the third steel. Labels serve as keys and must differ from one another.
 */
type Props = { labels: readonly string[]; currentStep: number };

/** The steps of a sign-up side by side: done, under way, still to come. */
export const StepIndicatorView = ({ labels, currentStep }: Props) => (
  <View style={styles.row}>
    {labels.map((label, step) => (
      <View
        key={label}
        style={styles.step}
        aria-current={step === currentStep ? "step" : undefined}
      >
        {step > 0 ? <View style={styles.line} /> : null}
        <View
          style={[
            styles.mark,
            step < currentStep && { backgroundColor: colors.basil },
            step === currentStep && { backgroundColor: colors.white },
          ]}
        >
          {step < currentStep ? <GigAcceptedCheckIcon /> : null}
        </View>
        <Text maxFontSizeMultiplier={1.1} numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The line is laid out from this size as well, so both change together.
 */
const MARK = 20;

/**
 * The line reaches from the centre of the previous column to the centre of its own, less half a
 * mark at either end. In columns 100 wide that is from -40 to 40, exactly between the two marks.
 * Its top of 9 and height of 2 centre it on a mark 20 high. This holds only while flex: 1 keeps
 * the columns equally wide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: 10 },
  step: { flex: 1, alignItems: "center" },
  line: {
    position: "absolute",
    top: MARK / 2 - 1,
    left: "-50%",
    right: "50%",
    marginHorizontal: MARK / 2,
    height: 2,
    backgroundColor: "#FFFFFF36",
  },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: MARK / 2,
    backgroundColor: colors.steel,
  },
  label: {
    marginTop: 4,
    fontFamily: "ProximaNova-Regular",
    fontSize: 10,
    color: colors.white,
    textAlign: "center",
  },
});
