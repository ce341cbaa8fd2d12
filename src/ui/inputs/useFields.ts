import { useRef } from "react";
import type { TextInput } from "#/platform/inputs/TextInput";

type Input = Pick<TextInput, "focus" | "isFocused"> | null;

/**
 * What the text fields of a form have in common: the return key leads from each to the next, and ends the
 * form after the last.
 *
 *     const { field, goOn } = useFields(["name", "phone"], form, change);
 *     <FloatingLabelTextInput {...field("name")} placeholder="NAME" />
 */
export function useFields<Name extends string>(
  order: readonly Name[],
  form: Readonly<Record<Name, string>>,
  change: (changes: Partial<Record<Name, string>>) => void,
) {
  const inputs = useRef<Partial<Record<Name, Input>>>({});
  const last = order.at(-1);

  /** For a field that is complete before the return key says so. */
  function goOn(from: Name) {
    const next = order[order.indexOf(from) + 1];
    if (next) inputs.current[next]?.focus();
  }

  /** Puts the cursor into the first field, unless the user was faster. */
  function begin() {
    const all = Object.values<Input | undefined>(inputs.current);
    const [first] = order;
    if (first && !all.some((input) => input?.isFocused())) inputs.current[first]?.focus();
  }

  const field = (name: Name) => ({
    value: form[name],
    onChangeText: (text: string) => change({ [name]: text } as Partial<Record<Name, string>>),
    ref: (input: Input) => {
      inputs.current[name] = input;
    },
    returnKeyType: name === last ? ("done" as const) : ("next" as const),
    submitBehavior: name === last ? ("blurAndSubmit" as const) : ("submit" as const),
    onSubmitEditing: () => goOn(name),
  });
  return { field, goOn, begin };
}
