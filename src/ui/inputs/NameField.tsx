import type { ComponentProps } from "react";
import { FloatingLabelTextInput } from "./FloatingLabelTextInput";

/** For a person's name, which no phone may correct. */
export const NameField = (props: ComponentProps<typeof FloatingLabelTextInput>) => (
  <FloatingLabelTextInput autoCapitalize="words" autoCorrect={false} {...props} />
);
