/** Somebody in the address book of the phone, as it has them. */
export type Contact = {
  id: string;
  givenName?: string | null;
  familyName?: string | null;
  company?: string | null;
  jobTitle?: string | null;
  phones: { label?: string | null; number?: string | null }[];
  emails: { label?: string | null; address?: string | null }[];
};

/**
 * "declined": the user has just said no, and can be asked again. "refused": the phone no longer asks,
 * so only its settings help.
 */
export type AddressBook = Contact[] | "declined" | "refused";
