import { storage } from "#/platform/storage/storage";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { uploadContacts } from "./uploadContacts";
import { useAddressBook } from "./useAddressBook";

const KEY = "connectionsContactsLastUploadedAt";

/** Whether it was done on this phone since the sign-in. */
export const areContactsSynced = async () => Boolean(Number(await storage.get(KEY)));

/** Several screens offer it. */
let running: Promise<ApiResult | null> | null = null;

/**
 * Returns a function that uploads the address book, so that the servers suggest the people in it. It gives
 * null if the app may not read it.
 */
export function useSyncContacts(onAllowed?: () => void) {
  const dispatch = useAppDispatch();
  const readAddressBook = useAddressBook();
  async function sync(): Promise<ApiResult | null> {
    const rows = await readAddressBook();
    if (!rows) return null;
    onAllowed?.();
    const result = await dispatch(uploadContacts(rows));
    if (isSuccess(result)) await storage.set(KEY, String(Math.floor(Date.now() / 1000)));
    return result;
  }
  return () => {
    running ??= sync().finally(() => {
      running = null;
    });
    return running;
  };
}
