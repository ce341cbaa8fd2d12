import type { ComponentProps } from "react";
import { asYouTypeFormatString, isValidNumber } from "#/domain/phone/phone";
import { strings } from "#/strings/tableA";
import { CheckedField } from "./CheckedField";

type Props = Omit<ComponentProps<typeof CheckedField>, "isValid"> & {
  /** What was typed has become a whole number. */
  onComplete?: () => void;
};

/** Writes a phone number as it is read while it is typed. */
export const PhoneField = ({ onChangeText, onComplete, ...rest }: Props) => (
  <CheckedField
    warningText={strings.invalid_phone_number}
    {...rest}
    isValid={isValidNumber}
    keyboardType="number-pad"
    autoComplete="tel"
    onChangeText={(text) => {
      const phone = asYouTypeFormatString(text, rest.value);
      onChangeText?.(phone);
      if (isValidNumber(phone) && !isValidNumber(rest.value ?? "")) onComplete?.();
    }}
  />
);
