import { useEffect, useEffectEvent, useState } from "react";
import { readContacts } from "#/platform/contacts/readContacts";
import { storage } from "#/platform/storage/storage";
import { contactRows } from "#/shared/people/contacts/contactRows";
import { uploadContacts } from "#/shared/people/contacts/uploadContacts";
import { AddressBookActions } from "#/state/addressBook";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";

/** The form is in its place by then. */
const OPENING_TAKES_MS = 500;

/**
 * Reads the address book for the forms that propose people, and uploads it once until the next
 * sign-out. Without the permission the forms work by typing. Tells whether it is reading.
 */
export function useContacts() {
  const dispatch = useAppDispatch();
  const isKnown = useWorkerState(({ addressBook }) => addressBook.contacts.length > 0);
  const [isReading, setIsReading] = useState(false);

  const read = useEffectEvent(async () => {
    if (isKnown) return;
    setIsReading(true);
    const contacts = await readContacts().finally(() => setIsReading(false));
    if (typeof contacts === "string") return;
    const rows = contactRows(contacts);
    dispatch(AddressBookActions.setContacts(rows));
    if (await storage.get("contactsUploaded")) return;
    const result = await dispatch(uploadContacts(rows));
    if (isSuccess(result)) await storage.set("contactsUploaded", "true");
  });

  useEffect(() => {
    const timer = setTimeout(() => read(), OPENING_TAKES_MS);
    return () => clearTimeout(timer);
  }, []);
  return isReading;
}
