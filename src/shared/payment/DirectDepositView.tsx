import { useRef, useState } from "react";
import { View } from "react-native";
import type { TextInput } from "#/platform/inputs/TextInput";
import { strings } from "#/strings/tableB";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import type { PayoutFormProps } from "./PayoutForm";

const ROUTING_NUMBER_LENGTH = 9;

/** A bank account. */
export function DirectDepositView({ header, isSubmitting, onCreateMethod }: PayoutFormProps) {
  const [routingNumber, setRoutingNumber] = useState("");
  const [accountNumber, setAccountNumber] = useState("");
  const accountField = useRef<TextInput>(null);
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer>
        {header}
        <FloatingLabelTextInput
          placeholder={strings.routing_number}
          keyboardType="number-pad"
          maxLength={ROUTING_NUMBER_LENGTH}
          returnKeyType="next"
          submitBehavior="submit"
          value={routingNumber}
          onChangeText={setRoutingNumber}
          onSubmitEditing={() => accountField.current?.focus()}
        />
        <FloatingLabelTextInput
          ref={accountField}
          placeholder={strings.account_number}
          keyboardType="number-pad"
          returnKeyType="done"
          value={accountNumber}
          onChangeText={setAccountNumber}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.save}
        showButton={routingNumber.length === ROUTING_NUMBER_LENGTH && accountNumber !== ""}
        isLoading={isSubmitting}
        onPress={() => onCreateMethod({ routingNumber, accountNumber, type: 100 })}
      />
    </View>
  );
}
