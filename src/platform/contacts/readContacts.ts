import { Contact, ContactField, requestPermissionsAsync } from "expo-contacts";
import type { AddressBook } from "./contact";

/** Reads the whole address book, without photos. It asks the user first, unless they have decided. */
export async function readContacts(): Promise<AddressBook> {
  const { granted, canAskAgain } = await requestPermissionsAsync();
  if (!granted) return canAskAgain ? "declined" : "refused";
  return Contact.getAllDetails([
    ContactField.GIVEN_NAME,
    ContactField.FAMILY_NAME,
    ContactField.COMPANY,
    ContactField.JOB_TITLE,
    ContactField.PHONES,
    ContactField.EMAILS,
  ]);
}
