/*
 * Draws the name fields and, for Pros, the address and the birthday. It keeps no values itself:
 * they come from `form`, and edits go out through `onChange` as partial changes for the owner of
 * the form to merge.
 */
import { useRef } from "react";
import { MailingAddressFields } from "#/shared/places/address/MailingAddressFields";
import { strings } from "#/strings/tableA";
import { NameField } from "#/ui/inputs/NameField";
import { useFields } from "#/ui/inputs/useFields";
import { BirthdayField } from "./BirthdayField";
import type { PersonChanges, PersonForm } from "./usePersonForm";

type Props = {
  form: PersonForm;
  /**
   * Gets only what was edited. An address change may hold a single line, so it must be merged into
   * the address and not replace it.
   */
  onChange: (changes: PersonChanges) => void;
  /** Only Pros have an address and a birthday. */
  isPro: boolean;
};

/** The name of a worker, where they live and when they were born. */
export function PersonFields({ form, onChange, isPro }: Props) {
  const { field } = useFields(["firstName", "lastName"], form, onChange);
  const street = useRef<{ focus: () => void }>(null);
  // Lets the keyboard lead from the last name to the street. `submitBehavior: "submit"` keeps the
  // field from losing focus by itself. Applied for Pros only, as the others have no street field
  // to go to.
  const toStreet = {
    returnKeyType: "next",
    submitBehavior: "submit",
    onSubmitEditing: () => street.current?.focus(),
  } as const;
  return (
    <>
      <NameField
        {...field("firstName")}
        placeholder={strings.first_name}
        autoComplete="given-name"
      />
      <NameField
        {...field("lastName")}
        {...(isPro && toStreet)}
        placeholder={strings.last_name}
        autoComplete="family-name"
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
