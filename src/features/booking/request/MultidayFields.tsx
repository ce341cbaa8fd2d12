/*
 * Edits one nullable number that holds both answers: null means the box is not ticked, and a
 * number is the chosen type. Ticking reports the preferred type at once and thereby brings up the
 * radio buttons, which can then switch to the required one. No state is kept here, so the parent
 * has to pass each reported value back for the box and the buttons to follow.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { MULTIDAY_TYPE } from "#/domain/constants/booking";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { RadioButton } from "#/ui/choices/RadioButton";
import { RadioButtonGroup } from "#/ui/choices/RadioButtonGroup";
import { GigAcceptedCheckIcon } from "#/ui/icons/marks";
import { Tooltip } from "#/ui/tooltips/Tooltip";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = {
  /** Null while the box is not ticked. */
  multidayType: number | null;
  /**
   * Gets null when the box is unticked, so the earlier choice is lost: after "required", unticking
   * and ticking again starts from "preferred". The radio group works with strings, hence String on
   * the way in and Number on the way out.
   */
  onChange: (multidayType: number | null) => void;
};

/** Whether one Pro is to take all dates of an order, and how much it matters. */
export function MultidayFields({ multidayType, onChange }: Props) {
  // Compared with null and not tested for truth, so that a type of 0 would still count as ticked.
  const isChecked = multidayType !== null;
  return (
    <View>
      <View style={styles.row}>
        <Pressable
          role="checkbox"
          aria-checked={isChecked}
          onPress={() => onChange(isChecked ? null : Number(MULTIDAY_TYPE.PREFERRED))}
          style={styles.choice}
        >
          <View style={[styles.box, isChecked && styles.ticked]}>
            {isChecked ? <GigAcceptedCheckIcon /> : null}
          </View>
          <BodyText2 dark style={{ flexShrink: 1 }}>
            {strings.multiday_description}
          </BodyText2>
        </Pressable>
        <Tooltip label={strings.multiday_checkbox_tooltip} />
      </View>
      {isChecked ? (
        <RadioButtonGroup
          selectedDefault={String(multidayType)}
          onChange={(type) => onChange(Number(type))}
          style={{ marginTop: 8 }}
        >
          <RadioButton
            value={MULTIDAY_TYPE.PREFERRED}
            label={strings.multiday_type_preferred}
            description={strings.multiday_type_preferred_description}
          />
          <RadioButton
            value={MULTIDAY_TYPE.REQUIRED}
            label={strings.multiday_type_required}
            description={strings.multiday_type_required_description}
          />
        </RadioButtonGroup>
      ) : null}
    </View>
  );
}

/**
 * The choice and its description may both shrink, so a long text wraps within the row instead of
 * pushing the tooltip out of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  choice: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 8,
  },
  box: {
    width: 18,
    height: 17,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 1,
    borderColor: colors.steel,
    backgroundColor: colors.salt,
  },
  ticked: { borderColor: colors.basil, backgroundColor: colors.basil },
});
