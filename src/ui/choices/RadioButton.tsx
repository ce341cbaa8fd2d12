/*
 * Draws one option whose chosen state lives in the surrounding group, not here. The group's
 * context supplies the chosen value, which is compared with the option's own, and a press hands
 * that value back through `choose`. The look then follows from two flags, chosen and disabled,
 * where disabled wins. A disabled option also gets an info button that calls `tooltip`.
 */
import { useContext } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { AboutPicture } from "../artwork/fieldPictures";
import { wrapped } from "../typography/wrapped";
import { ChoiceContext } from "./RadioButtonGroup";
import { RadioCircle } from "./RadioCircle";

const { ash, basil, chalkboard, porcelain, qvBgGreen, steel } = colors;

/**
 * Being disabled takes precedence over being chosen, so there is no fourth look for both at once.
 */
const looks = {
  selected: { border: basil, fill: qvBgGreen, label: basil, circle: basil },
  deselected: { border: ash, fill: "transparent", label: chalkboard, circle: ash },
  disabled: { border: ash, fill: porcelain, label: steel, circle: ash },
};

type Props = {
  /**
   * Identifies the option in its group. Two options with the same value would both appear chosen.
   */
  value: string;
  label: string;
  /** Shown while this is the choice. */
  description?: string;
  disabled?: boolean;
  /** Explains why the option is disabled. */
  tooltip?: () => void;
};

/** One option of a `RadioButtonGroup`. */
export function RadioButton({ value, label, description, disabled = false, tooltip }: Props) {
  // Without a group around it the option still renders, but is never chosen, and a press does
  // nothing.
  const group = useContext(ChoiceContext);
  const isChosen = group?.chosen === value;
  // Decides on the description alone. The circle and `aria-checked` go by `isChosen`, so an option
  // that is chosen and then disabled stays marked, in ash, but loses its description.
  const isSelected = isChosen && !disabled;
  // With "a" chosen, an enabled option "a" gets "selected" and "b" gets "deselected". Once
  // disabled, either gets "disabled".
  const look = looks[disabled ? "disabled" : isChosen ? "selected" : "deselected"];
  // The info button is a sibling of the option and not its child, so it can still be pressed while
  // the option is disabled.
  return (
    <View style={[styles.frame, { borderColor: look.border, backgroundColor: look.fill }]}>
      <Pressable
        role="radio"
        aria-checked={isChosen}
        accessibilityLabel={label}
        disabled={disabled}
        hitSlop={15}
        onPress={() => group?.choose(value)}
        style={styles.option}
      >
        <View style={styles.circle}>
          <RadioCircle
            size={12.5}
            border={2}
            innerColor={look.circle}
            outerColor={look.circle}
            isOn={isChosen}
          />
        </View>
        <View style={styles.texts}>
          <Text style={[styles.label, { color: look.label }]}>{label}</Text>
          {isSelected && description ? <Text style={styles.description}>{description}</Text> : null}
        </View>
      </Pressable>
      {disabled ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.learn_more}
          hitSlop={13}
          onPress={tooltip}
          style={styles.info}
        >
          <AboutPicture />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * The border is 2 wide in each look, so choosing an option shifts nothing by its frame. Capitals
 * come from `textTransform`, which leaves the label passed to screen readers as it was written.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: "row",
    alignItems: "center",
    flexGrow: 1,
    marginVertical: 5,
    padding: 15,
    borderWidth: 2,
    borderRadius: 5,
  },
  option: { flexDirection: "row", flexShrink: 1 },
  // Beside the first line of the label.
  circle: { marginTop: 2, marginRight: 5 },
  texts: { flexShrink: 1 },
  label: { fontFamily: "ProximaNova-Semibold", fontSize: 14, textTransform: "uppercase" },
  description: { fontFamily: "Proxima Nova", fontSize: 16, lineHeight: wrapped(25), color: basil },
  info: { marginLeft: 10 },
});
