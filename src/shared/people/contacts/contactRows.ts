/*
 * Turns device contacts into flat rows, one per phone number, and those rows into upload records
 * or search results. A contact without a given name or without a number gives no row, so later
 * steps can rely on both.
 */
import { matchesLetters } from "#/domain/matchesWords";
import type { ContactUploadRecord } from "#/domain/records/network";
import type { Contact } from "#/platform/contacts/contact";
import type { DeviceContactRow } from "#/state/addressBook";

/** One for each phone number of everybody who has a given name. */
export const contactRows = (contacts: readonly Contact[]): DeviceContactRow[] =>
  contacts.flatMap(({ id, givenName, familyName, company, jobTitle, phones, emails }) =>
    phones.flatMap(({ label, number }) =>
      givenName && number
        ? {
            givenName,
            familyName: familyName ?? undefined,
            number,
            recordID: `${id}${number}`,
            label: label ?? undefined,
            company: company ?? undefined,
            jobTitle: jobTitle ?? undefined,
            emailAddresses: emails.flatMap(({ label, address }) =>
              address ? { label: label ?? "", email: address } : [],
            ),
          }
        : [],
    ),
  );

/**
 * Each row carries all the emails of its contact, so somebody with two numbers and one email gives
 * two records that both contain that email.
 */
export const uploadRecord = (row: DeviceContactRow): ContactUploadRecord => ({
  firstName: row.givenName,
  lastName: row.familyName ?? "",
  meta: { company: row.company, jobTitle: row.jobTitle },
  data: [
    { type: "phone", category: row.label ?? "", value: row.number },
    ...(row.emailAddresses ?? []).map(({ label, email }) => ({
      type: "email" as const,
      category: label,
      value: email,
    })),
  ],
});

/**
 * Without a family name the result ends in a space: "Nora ".
 */
export const nameOf = ({ givenName, familyName = "" }: DeviceContactRow) =>
  `${givenName} ${familyName}`;

/** The rows whose name contains this text. */
export const findContacts = (rows: readonly DeviceContactRow[], text: string) =>
  rows.filter((row) => matchesLetters(nameOf(row), text));
