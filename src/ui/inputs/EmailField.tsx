import type { ComponentProps } from "react";
import { isValidEmail } from "#/domain/forms/validators";
import { strings } from "#/strings/tableA";
import { CheckedField } from "./CheckedField";

type Props = Omit<ComponentProps<typeof CheckedField>, "isValid">;

/** Warns when it is left with something that is no email address. */
export const EmailField = (props: Props) => (
  <CheckedField
    warningText={strings.invalid_email}
    keyboardType="email-address"
    autoCapitalize="none"
    autoComplete="email"
    autoCorrect={false}
    {...props}
    isValid={isValidEmail}
  />
);
