import { useRef } from "react";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import type { TextInput } from "#/platform/inputs/TextInput";

type Input = Pick<TextInput, "focus" | "isFocused"> | null;

/**
 * What the text fields of a form have in common: the return key leads from each to the next, and ends the
 * form after the last. `false` stands for a field that isn't shown now.
 *
 *     const { field, goOn } = useFields(["name", isNew && "password", "phone"], form, change);
 *     <FloatingLabelTextInput {...field("name")} placeholder="NAME" />
 */
export function useFields<Name extends string>(
  order: readonly (Name | false)[],
  form: { readonly [Key in Name]?: string | null },
  change: (changes: { [Key in Name]?: string }) => void,
) {
  const inputs = useRef<Partial<Record<Name, Input>>>({});
  const shown = order.filter((name) => name !== false);

  /** For a field that is complete before the return key says so. */
  function goOn(from: Name) {
    const next = shown[shown.indexOf(from) + 1];
    if (next) inputs.current[next]?.focus();
    else hideKeyboard();
  }

  /** Puts the cursor into the first field, unless the user was faster. */
  function begin() {
    const all = Object.values<Input | undefined>(inputs.current);
    const [first] = shown;
    if (first && !all.some((input) => input?.isFocused())) inputs.current[first]?.focus();
  }

  const field = (name: Name) => ({
    value: form[name] ?? "",
    onChangeText: (text: string) => change({ [name]: text } as { [Key in Name]?: string }),
    ref: (input: Input) => {
      inputs.current[name] = input;
    },
    ...(name === shown.at(-1)
      ? ({ returnKeyType: "done", submitBehavior: "blurAndSubmit" } as const)
      : ({
          returnKeyType: "next",
          submitBehavior: "submit",
          onSubmitEditing: () => goOn(name),
        } as const)),
  });
  return { field, goOn, begin };
}

export type Fields<Name extends string> = ReturnType<typeof useFields<Name>>;
