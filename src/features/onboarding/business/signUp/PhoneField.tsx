import type { ComponentProps } from "react";
import { asYouTypeFormatString, isValidNumber, PHONE_MAX_LENGTH } from "#/domain/phone/phone";
import { CheckedField } from "./CheckedField";

type Props = Omit<ComponentProps<typeof CheckedField>, "isValid">;

/** Writes a phone number as it is read while it is typed. */
export const PhoneField = ({ onChangeText, ...rest }: Props) => (
  <CheckedField
    {...rest}
    isValid={isValidNumber}
    warningText="Invalid phone number"
    keyboardType="number-pad"
    autoComplete="tel"
    maxLength={PHONE_MAX_LENGTH}
    onChangeText={(text) => onChangeText?.(asYouTypeFormatString(text))}
  />
);
