import { useEffect, useEffectEvent, useState } from "react";
import { colors } from "#/domain/constants/colors";
import { readContacts } from "#/platform/contacts/readContacts";
import { storage } from "#/platform/storage/storage";
import { contactRows } from "#/shared/people/contacts/contactRows";
import { uploadContacts } from "#/shared/people/contacts/uploadContacts";
import { areContactsSynced } from "#/shared/people/contacts/useSyncContacts";
import { AddressBookActions } from "#/state/addressBook";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { strings as stringsA } from "#/strings/tableA";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";

/** The form is in its place by then. */
const OPENING_TAKES_MS = 500;

/**
 * Reads the address book for the forms that propose people. Before the phone asks for the permission, it asks
 * once until the next sign-out whether the servers may have it, too. Without the permission the forms work by
 * typing. Tells whether it is reading.
 */
export function useContacts() {
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const isKnown = useWorkerState(({ addressBook }) => addressBook.contacts.length > 0);
  const [isReading, setIsReading] = useState(false);

  async function read(mayUpload: boolean) {
    setIsReading(true);
    const contacts = await readContacts().finally(() => setIsReading(false));
    if (typeof contacts === "string") return;
    const rows = contactRows(contacts);
    dispatch(AddressBookActions.setContacts(rows));
    if (!mayUpload) return;
    const result = await dispatch(uploadContacts(rows));
    if (isSuccess(result)) await storage.set("contactsUploaded", "true");
  }

  async function answer(isYes: boolean) {
    await storage.set("contactsUploaded", isYes ? "agreed" : "declined");
    await read(isYes);
  }

  const start = useEffectEvent(async () => {
    if (isKnown) return;
    const last = (await areContactsSynced()) ? "true" : await storage.get("contactsUploaded");
    if (last) return read(last === "agreed");
    dialog.show({
      title: strings.would_you_like_us_to_find_contacts,
      subTitle: `${strings.by} ${strings.syncing_your_phone_contacts}, ${strings.you_can_find_people}`,
      positiveText: strings.yes.toUpperCase(),
      positiveBackgroundColor: colors.basil,
      onPressPositive: () => answer(true),
      negativeText: stringsA.no_thanks,
      onPressNegative: () => answer(false),
      onBack: () => read(false),
    });
  });

  useEffect(() => {
    const timer = setTimeout(() => start(), OPENING_TAKES_MS);
    return () => clearTimeout(timer);
  }, []);
  return isReading;
}
