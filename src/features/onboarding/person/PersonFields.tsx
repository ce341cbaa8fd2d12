import { useRef } from "react";
import type { TextInput } from "#/platform/inputs/TextInput";
import { MailingAddressFields } from "#/shared/places/address/MailingAddressFields";
import { strings } from "#/strings/tableA";
import { NameField } from "#/ui/inputs/NameField";
import { BirthdayField } from "./BirthdayField";
import type { PersonChanges, PersonForm } from "./usePersonForm";

type Props = {
  form: PersonForm;
  onChange: (changes: PersonChanges) => void;
  /** Only Pros have an address and a birthday. */
  isPro: boolean;
};

/** The name of a worker, where they live and when they were born. */
export function PersonFields({ form, onChange, isPro }: Props) {
  const lastName = useRef<TextInput>(null);
  const street = useRef<{ focus: () => void }>(null);
  return (
    <>
      <NameField
        placeholder={strings.first_name}
        autoComplete="given-name"
        returnKeyType="next"
        submitBehavior="submit"
        value={form.firstName}
        onChangeText={(text) => onChange({ firstName: text })}
        onSubmitEditing={() => lastName.current?.focus()}
      />
      <NameField
        ref={lastName}
        placeholder={strings.last_name}
        autoComplete="family-name"
        returnKeyType={isPro ? "next" : "done"}
        submitBehavior={isPro ? "submit" : "blurAndSubmit"}
        value={form.lastName}
        onChangeText={(text) => onChange({ lastName: text })}
        onSubmitEditing={() => street.current?.focus()}
      />
      {isPro ? (
        <>
          <MailingAddressFields
            ref={street}
            address={form.address}
            onChange={(address) => onChange({ address })}
          />
          <BirthdayField birthday={form.birthday} onChange={(birthday) => onChange({ birthday })} />
        </>
      ) : null}
    </>
  );
}
