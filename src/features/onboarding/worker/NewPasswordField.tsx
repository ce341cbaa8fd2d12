import { type ComponentProps, useState } from "react";
import { strings } from "#/strings/tableA";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";

/** The password of a new account. Nobody can repeat it yet, so they can look at it. */
export function NewPasswordField(props: ComponentProps<typeof FloatingLabelTextInput>) {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <FloatingLabelTextInput
      {...props}
      placeholder={strings.password}
      secureTextEntry={isHidden}
      showRevealIcon
      onPressRevealIcon={() => setIsHidden(!isHidden)}
      // While it is shown, a keyboard would learn it, and write other quotes.
      autoCorrect={false}
      keyboardType="ascii-capable"
      autoCapitalize="none"
      autoComplete="new-password"
    />
  );
}
