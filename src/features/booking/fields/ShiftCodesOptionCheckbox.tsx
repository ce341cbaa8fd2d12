/*
 * Draws a checkbox with a title and a description, and a tap anywhere on it counts. The outer
 * `Pressable` takes the tap and tells screen readers the state, while the inner `CheckBox` is
 * disabled and only displays it.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableB";
import { CheckBox } from "#/ui/choices/CheckBox";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";

/**
 * `onPress` carries no new value, so the parent has to flip `isChecked` itself.
 */
type Props = { isChecked: boolean; onPress: () => void };

/** Whether the Pro needs codes from the on-site contact to start and end the shift. */
export const ShiftCodesOptionCheckbox = ({ isChecked, onPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={isChecked}
    accessibilityLabel={strings.require_shift_start_end_codes}
    onPress={onPress}
  >
    <CheckBox
      isChecked={isChecked}
      disabled
      rightTextView={
        <View style={styles.texts}>
          <BodyText1 bold>{strings.require_shift_start_end_codes}</BodyText1>
          <BodyText2>{strings.require_shift_start_end_codes_description}</BodyText2>
        </View>
      }
    />
  </Pressable>
);

const styles = StyleSheet.create({ texts: { flex: 1, gap: 4 } });
