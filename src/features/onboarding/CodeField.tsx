import { StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableB";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";

/** Of every code that comes by text message. */
export const CODE_LENGTH = 6;

type Props = {
  code: string;
  onChange: (code: string) => void;
  onFocus?: () => void;
  onSubmit: () => void;
};

/** Takes the code of a text message. Phones offer it above their keyboard. */
export const CodeField = ({ code, onChange, onFocus, onSubmit }: Props) => (
  <View style={styles.box}>
    <FloatingLabelTextInput
      placeholder={strings.your_code}
      showFloatingLabel={false}
      autoFocus
      autoComplete="one-time-code"
      keyboardType="number-pad"
      textAlign="center"
      maxLength={CODE_LENGTH}
      value={code}
      onChangeText={(text) => onChange(text.replace(/\D/g, ""))}
      onFocus={onFocus}
      onSubmitEditing={() => code.length === CODE_LENGTH && onSubmit()}
    />
  </View>
);

const styles = StyleSheet.create({ box: { width: 200 } });
