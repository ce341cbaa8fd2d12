/*
 * Takes a four-digit code, sends it with the time of the press to the check that the parent passes
 * in, and sorts the answer. Success calls `onCorrect` and then `onPass`, error 400 marks the field
 * and calls `onIncorrect`, and other failures open a dialog whose button calls `onPass`. The
 * parent needs only `onPass` to move on; the other two callbacks just tell it how the code was
 * judged.
 */
import { useState } from "react";
import { PixelRatio, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { vibrate } from "#/platform/device/vibrate";
import { type ApiAction, isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useBusy } from "#/ui/hooks/useBusy";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";

/**
 * Both the limit for typing and the count of digits that enables the button.
 */
const LENGTH = 4;

/** Whether the label of the field has room beside the button. Otherwise the button goes below. */
const fitsBeside = (label: string) =>
  label.length * 8.5 * PixelRatio.getFontScale() < device.window.width - 184;

type Props = {
  placeholder: string;
  validate: (entered: { occurredAt: string; code: string }) => ApiAction;
  onCorrect: () => void;
  onIncorrect: () => void;
  /** The worker may go on: the code was right, or nobody could check it. */
  onPass: () => void;
};

/** The field for a code, with its button. */
export function CodeEntry({ placeholder, validate, onCorrect, onIncorrect, onPass }: Props) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState("");
  const [isWrong, setIsWrong] = useState(false);
  const { busy, run } = useBusy<true>();
  const dialog = useDialog();
  const isOpen = useIsOpen();
  // At font scale 1 a label of 20 characters counts as 170 points, so it fits beside the button in
  // a window wider than 354.
  const isBeside = fitsBeside(placeholder);

  async function check() {
    // The first 19 characters reach through the seconds, so 09:30:15.123Z becomes 09:30:15Z.
    const occurredAt = `${new Date().toISOString().slice(0, 19)}Z`;
    const result = await dispatch(validate({ occurredAt, code }));
    // Read after the wait: if the field was closed meanwhile, no callback and no dialog may
    // follow.
    if (!isOpen.current) return;
    if (isSuccess(result)) {
      onCorrect();
      onPass();
    } else if (result.errorCode === 400) {
      vibrate(500);
      setIsWrong(true);
      onIncorrect();
    } else if (!result.isOutlived) {
      // The code was not judged here, so the field isn't marked and neither `onCorrect` nor
      // `onIncorrect` is called.
      dialog.show({
        title: strings.whoops,
        subTitle: strings.code_not_checked,
        negativeText: strings.ok,
        onPressNegative: onPass,
      });
    }
  }

  return (
    <View style={isBeside ? styles.row : styles.column}>
      <FloatingLabelTextInput
        small
        header={10}
        keyboardType="number-pad"
        placeholder={placeholder.toUpperCase()}
        value={code}
        onChangeText={(text) => {
          // Refused text never reaches the state, so a pasted 12345 or 12a leaves the old digits.
          // Empty text matches, which lets the worker delete the last one.
          if (!/^\d*$/.test(text) || text.length > LENGTH) return;
          setCode(text);
          setIsWrong(false);
        }}
        afterFocus={() => setIsWrong(false)}
        showWarningText={isWrong}
        warningText={strings.incorrect_code.toUpperCase()}
      />
      <KelvoButton
        isLoading={busy !== null}
        isDisabled={code.length < LENGTH}
        disabledStyle={{ backgroundColor: colors.smoke }}
        style={[styles.button, !isBeside && styles.below]}
        labelSize={14}
        onPress={() => run(true, check)}
      >
        {strings.enter_code.toUpperCase()}
      </KelvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  // The field brings its own margins.
  row: { flexDirection: "row", alignItems: "flex-start", marginLeft: -20 },
  column: { marginHorizontal: -20 },
  button: { width: 130, minHeight: 45, marginTop: 10, borderRadius: 4 },
  below: { width: "auto", marginHorizontal: 20 },
});
