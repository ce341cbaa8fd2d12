import type { TextInput as BrowserTextInput } from "react-native";
import type { StyledTextInputProps } from "./StyledTextInput";
import { TextInput } from "./TextInput.web";

/** A browser's field has one look for all of its text. */
export const StyledTextInput = ({ pieces, ...rest }: StyledTextInputProps) => (
  <TextInput {...rest} value={pieces.map(({ text }) => text).join("")} />
);

export const placeCaret = (field: BrowserTextInput | null, at: number) =>
  (field as unknown as HTMLTextAreaElement | null)?.setSelectionRange(at, at);
