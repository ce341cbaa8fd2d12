/*
 * Wraps CheckedField so that the caller gets what is typed in capitals. An empty text counts as
 * valid, and `isValid` and `onChangeText` stand after the spread so that passed props can't
 * replace them.
 */
import type { ComponentProps } from "react";
import { isValidState } from "#/domain/forms/validators";
import { strings } from "#/strings/tableA";
import { CheckedField } from "./CheckedField";

type Props = Omit<ComponentProps<typeof CheckedField>, "isValid">;

/** For the two letters of a state. */
export const StateField = ({ onChangeText, ...rest }: Props) => (
  <CheckedField
    warningText={strings.invalid_state}
    autoCapitalize="characters"
    autoCorrect={false}
    maxLength={2}
    {...rest}
    isValid={(text) => text === "" || isValidState(text)}
    onChangeText={(text) => onChangeText?.(text.toUpperCase())}
  />
);
