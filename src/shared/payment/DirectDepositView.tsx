/*
 * Collects a routing number and an account number and hands them to `onCreateMethod` as one body
 * of type 100. Both live in one form state, which feeds the fields and decides when the save
 * button shows. Sending the body and setting `isSubmitting` are the caller's part.
 */
import { View } from "react-native";
import { strings } from "#/strings/tableB";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import type { PayoutFormProps } from "./PayoutForm";

/**
 * Both the most that the field takes and the exact length that the save button waits for: with 8
 * digits there is no button yet.
 */
const ROUTING_NUMBER_LENGTH = 9;

/** A bank account. */
export function DirectDepositView({ header, isSubmitting, onCreateMethod }: PayoutFormProps) {
  // Kept as text, since a number would lose its leading zeros: 012 would become 12 and fail the
  // length check.
  const [form, change] = useForm({ routingNumber: "", accountNumber: "" });
  const { field } = useFields(["routingNumber", "accountNumber"], form, change);
  const { routingNumber, accountNumber } = form;
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer>
        {header}
        <FloatingLabelTextInput
          {...field("routingNumber")}
          placeholder={strings.routing_number}
          keyboardType="number-pad"
          maxLength={ROUTING_NUMBER_LENGTH}
        />
        <FloatingLabelTextInput
          {...field("accountNumber")}
          placeholder={strings.account_number}
          keyboardType="number-pad"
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
